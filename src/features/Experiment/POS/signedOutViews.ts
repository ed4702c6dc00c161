export { POSOnboardingView } from "./views/POSOnboarding/POSOnboardingView";
export { POSSignUpView } from "./views/POSSignUp/POSSignUpView";
