export { askForConfirmation } from "./askForConfirmation";
export { confirmationAlert } from "./confirmationAlert";
