import { ApolloProvider } from "@apollo/client/react";
import { type PropsWithChildren, useState } from "react";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { useAppState } from "@/utils/appState";
import { createGraphQLClient } from "./createGraphQLClient";

/** Provides the main Apollo client of all screens. Its WebSocket is open only while the app is in the foreground. */
export function ApolloGQLProvider({ children }: PropsWithChildren) {
	const [client] = useState(createGraphQLClient);
	useAppState((state) => {
		if (state === "active") client.connectWebSocket();
		else client.disconnectWebSocket();
	});
	// Otherwise the socket's next connection attempt could be up to 30 seconds away.
	useRefetchOnConnection(() => client.connectWebSocket());
	return <ApolloProvider client={client}>{children}</ApolloProvider>;
}
