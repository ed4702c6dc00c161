import { useSetupWizardVariant } from "./useSetupWizardVariant";

/** Whether the top priority is asked after the benefits; the other experiment asks for it in its own way. */
export const useMobileSignupGoalsExperiment = () => ({
	inMobileSignupGoalsExperiment: useSetupWizardVariant() === "signupGoals",
});
