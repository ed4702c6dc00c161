import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { useLatest } from "@/utils/useLatest";
import type { DisconnectableApolloClient } from "./createGraphQLClient";

/**
 * Runs the latest callback when live data flows again after the socket was closed. What the service
 * said meanwhile is lost, so a screen that lives on a subscription fetches its records again here.
 */
export function useMissedNews(callback: () => unknown): void {
	const latest = useLatest(callback);
	const client = useApolloClient() as DisconnectableApolloClient;
	useEffect(() => client.webSocketLink?.onResume(() => latest.current()), [client]);
}
