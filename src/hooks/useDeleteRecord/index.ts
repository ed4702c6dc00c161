export { useDeletionState } from "./deletionStates";
export { useDeleteRecord } from "./useDeleteRecord";
