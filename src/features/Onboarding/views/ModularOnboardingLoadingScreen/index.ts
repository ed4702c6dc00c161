export { ModularOnboardingLoadingScreenLoader as ModularOnboardingLoadingScreen } from "./ModularOnboardingLoadingScreenLoader";
