export { useUpdateCopiedLines } from "./useUpdateCopiedLines";
