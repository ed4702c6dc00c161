export { createSaveOnce, type Saving } from "./createSaveOnce";
export { useSaveOnce } from "./useSaveOnce";
