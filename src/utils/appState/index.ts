export { isAppAway } from "./isAppAway";
export { type AppStateStatus, useAppState } from "./useAppState";
