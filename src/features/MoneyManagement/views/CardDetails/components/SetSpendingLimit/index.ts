export { SetSpendingLimit } from "./SetSpendingLimit";
