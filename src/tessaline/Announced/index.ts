export { sayAloud } from "../platform/sayAloud";
export * from "./Announced";
export { useHeardChange } from "./useHeardChange";
