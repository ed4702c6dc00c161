export { SetupWizardForm } from "./SetupWizardForm";
