export { isAppInBackground } from "./isAppInBackground";
export { type AppStateStatus, useAppState } from "./useAppState";
