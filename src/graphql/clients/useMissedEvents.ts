import { useApolloClient } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { useAppState } from "@/utils/appState";
import { useLatest } from "@/utils/useLatest";
import type { DisconnectableApolloClient } from "./DisconnectableApolloClient";

/** The socket is closed in the background. On a good connection, it is open again within this time. */
const RECONNECT_TIMEOUT_MS = 2000;

/**
 * Calls back when subscriptions run again after the socket was closed. Events sent meanwhile are lost, so a
 * screen that relies on a subscription refetches its data here. A user who returns to the app doesn't wait long for
 * the socket: the callback then runs without it, and once more when it is open.
 */
export function useMissedEvents(callback: () => unknown): void {
	const latestCallback = useLatest(callback);
	const client = useApolloClient() as DisconnectableApolloClient;
	const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
	useAppState((state) => {
		clearTimeout(timer.current);
		if (state === "active")
			timer.current = setTimeout(() => latestCallback.current(), RECONNECT_TIMEOUT_MS);
	});
	useEffect(() => {
		const stopListening = client.webSocketLink?.onResume(() => {
			clearTimeout(timer.current);
			latestCallback.current();
		});
		return () => {
			clearTimeout(timer.current);
			stopListening?.();
		};
	}, [client]);
}
