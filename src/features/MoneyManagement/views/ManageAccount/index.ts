export { ManageAccountLoader as ManageAccount } from "./ManageAccountLoader";
