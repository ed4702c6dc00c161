import { createEventEmitter, useSubscribeToEmitterEvent } from "@/utils/eventEmitter";

/** Why a person must be signed out without having asked for it. */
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

/** The network layer and the token store send these; the logout provider hears them. */
export const emitForcedLogoutEvent = (reason: AuthEventReason): void =>
	eventEmitter.emit("forcedLogout", { reason });

export const useAuthEventLogoutMonitor = (listener: (event: ForcedLogout) => void): void =>
	useSubscribeToEmitterEvent({ eventEmitter, listenerKey: "forcedLogout", listener });
