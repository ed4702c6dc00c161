export { TwoFactorAuthenticationViewLoader as TwoFactorAuthenticationView } from "./TwoFactorAuthenticationViewLoader";
