export { confirmationAlert, removalAlert } from "./removalAlert";
