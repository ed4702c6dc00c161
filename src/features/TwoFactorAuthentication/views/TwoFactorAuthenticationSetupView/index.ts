export { TwoFactorAuthenticationSetupViewLoader as TwoFactorAuthenticationSetupView } from "./TwoFactorAuthenticationSetupViewLoader";
