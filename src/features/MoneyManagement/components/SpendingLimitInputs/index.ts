export { SpendingLimitInputs } from "./SpendingLimitInputs";
export { useFormattedSpendingLimit } from "./useFormattedSpendingLimit";
