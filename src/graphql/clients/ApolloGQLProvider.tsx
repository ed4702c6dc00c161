import { ApolloProvider } from "@apollo/client/react";
import { type PropsWithChildren, useState } from "react";
import { useRefetchOnConnection } from "@/providers/NetInfo";
import { useAppState } from "@/utils/appState";
import { createGraphQLClient } from "./createGraphQLClient";

/** The main client for every screen. Live data flows only while somebody looks at the app. */
export function ApolloGQLProvider({ children }: PropsWithChildren) {
	const [client] = useState(createGraphQLClient);
	useAppState((state) => {
		if (state === "active") client.connectWebSocket();
		else client.disconnectWebSocket();
	});
	// Otherwise its next try may be half a minute away.
	useRefetchOnConnection(() => client.connectWebSocket());
	return <ApolloProvider client={client}>{children}</ApolloProvider>;
}
