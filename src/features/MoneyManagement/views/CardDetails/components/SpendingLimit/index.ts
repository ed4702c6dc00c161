export { SpendingLimit } from "./SpendingLimit";
