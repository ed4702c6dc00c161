export { announce } from "../platform/announce";
export * from "./Announced";
export { useAnnounceChange } from "./useAnnounceChange";
