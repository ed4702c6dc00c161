export { AuthEventReason, emitForcedLogoutEvent, useAuthEventLogoutMonitor } from "./authEvents";
export { runningSignInChanges, runSignInChange } from "./signInChange";
