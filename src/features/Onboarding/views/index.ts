export { BenefitsFlow } from "./BenefitsFlow/BenefitsFlow";
export { ModularOnboardingLoadingScreen } from "./ModularOnboardingLoadingScreen";
export { NotificationPrompt } from "./NotificationPrompt/NotificationPrompt";
