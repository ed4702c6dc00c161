export { sayAloud } from "../platform/sayAloud";
export * from "./Announced";
export { useAnnounceChange } from "./useAnnounceChange";
