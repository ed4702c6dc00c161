export { SetupWizardForm, type StepProgress } from "./SetupWizardForm";
