export { DisableBPayBottomSheet } from "./DisableBPayBottomSheet";
export { DisableBriskoPayments } from "./DisableBriskoPayments";
