import type { AcceptedVia } from "@/graphql/enums";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		PermissionPrompt: { name?: string; acceptedVia?: AcceptedVia };
		WelcomePrompt: { name?: string };
		UserCreate: {
			/** Called with the new member's id once the screen has closed. */
			onSubmitSuccess: (id: string) => void;
		};
		/** Without an id: the user's own profile. */
		UserEditProfile: { userId?: string } | undefined;
		/** The token of the link in a confirmation e-mail. */
		VerifyEmail: { token?: string } | undefined;
	}
}
