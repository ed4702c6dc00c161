export { CompanyNameInput } from "./CompanyNameInput";
export { NewPasswordInput } from "./NewPasswordInput";
export { PersonNameInput } from "./PersonNameInput";
export { SmsConsent } from "./SmsConsent";
export { useRiskTracking } from "./useRiskTracking";
