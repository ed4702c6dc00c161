export { AuthEventReason, emitForcedLogoutEvent, useAuthEventLogoutMonitor } from "./authEvents";
