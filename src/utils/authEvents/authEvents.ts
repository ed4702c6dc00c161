import { createEventEmitter, useSubscribeToEmitterEvent } from "@/utils/eventEmitter";

/** Reasons for signing a user out automatically. */
export const AuthEventReason = {
	INVALID_ACCESS_TOKEN: "INVALID_ACCESS_TOKEN",
	INVALID_AUTH0_REFRESH_TOKEN: "INVALID_AUTH0_REFRESH_TOKEN",
	GQL_DETECTED_ACCOUNT_BANNED: "GQL_DETECTED_ACCOUNT_BANNED",
	GQL_DETECTED_ACCOUNT_BLOCKED: "GQL_DETECTED_ACCOUNT_BLOCKED",
} as const;
export type AuthEventReason = (typeof AuthEventReason)[keyof typeof AuthEventReason];

interface ForcedLogout {
	reason: AuthEventReason;
}
const eventEmitter = createEventEmitter<{ forcedLogout: ForcedLogout }>();

/** Sent by the network layer and the token store, handled by the logout provider. */
export const emitForcedLogoutEvent = (reason: AuthEventReason): void =>
	eventEmitter.emit("forcedLogout", { reason });

export const useAuthEventLogoutMonitor = (listener: (event: ForcedLogout) => void): void =>
	useSubscribeToEmitterEvent({ eventEmitter, listenerKey: "forcedLogout", listener });
