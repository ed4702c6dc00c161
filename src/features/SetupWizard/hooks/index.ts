export { detourAfter, stepOfSignUp } from "./detours";
export { stepAfter } from "./stepLists";
export { useAppStateChange } from "./useAppStateChange";
export { useMobileSignupGoalsExperiment } from "./useMobileSignupGoalsExperiment";
export { useSetupWizardMutation } from "./useSetupWizardMutation";
export { useSetupWizardSteps, useStepPlace } from "./useSetupWizardSteps";
export {
	stepsOf,
	useCurrentVariant,
	useSetupWizardVariant,
} from "./useSetupWizardVariant";
