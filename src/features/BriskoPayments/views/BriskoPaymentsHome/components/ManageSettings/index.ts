export { ManageSettings } from "./ManageSettings";
