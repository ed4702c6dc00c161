import { useEffect, useRef } from "react";

/** Why a person must be signed out without having asked for it. */
export const AuthEventReason = {
	INVALID_ACCESS_TOKEN: "INVALID_ACCESS_TOKEN",
	INVALID_AUTH0_REFRESH_TOKEN: "INVALID_AUTH0_REFRESH_TOKEN",
	GQL_DETECTED_ACCOUNT_BANNED: "GQL_DETECTED_ACCOUNT_BANNED",
	GQL_DETECTED_ACCOUNT_BLOCKED: "GQL_DETECTED_ACCOUNT_BLOCKED",
} as const;
export type AuthEventReason = (typeof AuthEventReason)[keyof typeof AuthEventReason];

type Listener = (event: { reason: AuthEventReason }) => void;
const listeners = new Set<Listener>();

/** The network layer and the token store send these; the logout provider hears them. */
export function emitForcedLogoutEvent(reason: AuthEventReason): void {
	for (const listener of [...listeners]) listener({ reason });
}

export function useAuthEventLogoutMonitor(onForcedLogout: Listener): void {
	const latest = useRef(onForcedLogout);
	useEffect(() => {
		latest.current = onForcedLogout;
	});
	useEffect(() => {
		const listener: Listener = (event) => latest.current(event);
		listeners.add(listener);
		return () => {
			listeners.delete(listener);
		};
	}, []);
}
