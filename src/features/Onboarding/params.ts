import type { AccountWithSetupWizardFragment } from "@/providers/SetupWizard";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		ModularOnboardingLoadingScreen: {
			/** As the last step's save answered it. */
			account: Pick<AccountWithSetupWizardFragment, "industry" | "name">;
		};
	}
}
