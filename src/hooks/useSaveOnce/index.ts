export { useSaveOnce } from "./useSaveOnce";
