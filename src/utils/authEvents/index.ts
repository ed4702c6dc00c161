export { AuthEventReason, emitForcedLogoutEvent, useAuthEventLogoutMonitor } from "./authEvents";
export { duringSignInChange, signInChanges } from "./signInChange";
