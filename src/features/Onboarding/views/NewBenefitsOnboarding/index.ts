export { NewBenefitsOnboarding } from "./NewBenefitsOnboarding";
