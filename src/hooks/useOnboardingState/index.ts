export { useOnboardingState } from "./useOnboardingState";
