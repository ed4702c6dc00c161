export { createFormWizardContext, type FormWizard, type FormWizardPosition } from "./FormWizard";
