export { nextRouteAfterSignUp, nextRouteByAnswers } from "./nextRoutes";
export { findRouteToResume } from "./stepLists";
export { useAppStateChange } from "./useAppStateChange";
export { useMobileSignupGoalsExperiment } from "./useMobileSignupGoalsExperiment";
export { useSetupWizardMutation } from "./useSetupWizardMutation";
export { useSetupWizardSteps } from "./useSetupWizardSteps";
export {
	stepsByVariant,
	useCurrentVariant,
	useSetupWizardVariant,
} from "./useSetupWizardVariant";
export { useStepPosition } from "./useStepPosition";
