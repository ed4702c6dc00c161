export { useCopiedLines } from "./useCopiedLines";
