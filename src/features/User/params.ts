import type { AcceptedVia } from "@/graphql/enums";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		PermissionPrompt: { name?: string; acceptedVia?: AcceptedVia };
		WelcomePrompt: { name?: string };
	}
}
