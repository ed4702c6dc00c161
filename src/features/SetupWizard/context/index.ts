export { SetupWizardProvider } from "./SetupWizardProvider";
