export { type OnboardingFlag, useOnboardingState } from "./useOnboardingState";
