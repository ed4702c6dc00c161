export { useDeletion } from "./deletions";
export { useDeleteRecord } from "./useDeleteRecord";
