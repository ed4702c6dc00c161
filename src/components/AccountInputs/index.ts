export { NewPasswordInput } from "./NewPasswordInput";
export { PersonNameInput } from "./PersonNameInput";
export { useRiskTracking } from "./useRiskTracking";
