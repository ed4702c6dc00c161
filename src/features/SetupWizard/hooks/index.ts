export {
	defaultSignupFormSteps,
	mobileSignupGoalsSteps,
	posSignupFormSteps,
	type StepList,
} from "./stepLists";
export { useAppStateChange } from "./useAppStateChange";
export { useSetupWizardSteps } from "./useSetupWizardSteps";
