export { WizardStep } from "./WizardStep";
