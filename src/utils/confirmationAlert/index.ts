export { askWhether } from "./askWhether";
export { confirmationAlert } from "./confirmationAlert";
