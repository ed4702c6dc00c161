export { useDeletion } from "./deletions";
export { type DeletableType, useDeleteRecord } from "./useDeleteRecord";
