export {
	defaultSignupFormSteps,
	mobileSignupGoalsSteps,
	posSignupFormSteps,
	type StepList,
} from "./stepLists";
export { useAppStateChange } from "./useAppStateChange";
export { useMobileSignupGoalsExperiment } from "./useMobileSignupGoalsExperiment";
export { useSetupWizardSteps } from "./useSetupWizardSteps";
