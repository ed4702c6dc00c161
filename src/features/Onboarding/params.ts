import type { AccountWithSetupWizardFragment } from "@/providers/SetupWizard";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		ModularOnboardingLoadingScreen: {
			/** The account that the last step's save returned. */
			account: Pick<AccountWithSetupWizardFragment, "industry" | "name">;
		};
	}
}
