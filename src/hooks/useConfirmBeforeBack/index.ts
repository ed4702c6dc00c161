export { useConfirmBeforeBack } from "./useConfirmBeforeBack";
