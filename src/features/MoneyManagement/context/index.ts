export { MoneyManagementProvider } from "./MoneyManagementProvider";
