import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { useLatest } from "@/utils/useLatest";
import type { DisconnectableApolloClient } from "./createGraphQLClient";

/**
 * Calls back when subscriptions run again after the socket was closed. Events sent meanwhile are lost, so a
 * screen that relies on a subscription refetches its data here.
 */
export function useMissedNews(callback: () => unknown): void {
	const latest = useLatest(callback);
	const client = useApolloClient() as DisconnectableApolloClient;
	useEffect(() => client.webSocketLink?.onResume(() => latest.current()), [client]);
}
