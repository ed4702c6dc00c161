export { MoneyStripeHostedOnboardingLoader as MoneyStripeHostedOnboarding } from "./MoneyStripeHostedOnboardingLoader";
