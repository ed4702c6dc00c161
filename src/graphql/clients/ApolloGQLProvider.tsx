import { ApolloProvider } from "@apollo/client/react";
import { type PropsWithChildren, useState } from "react";
import { createGraphQLClient } from "./createGraphQLClient";

/** The main client for every screen. */
export function ApolloGQLProvider({ children }: PropsWithChildren) {
	const [client] = useState(createGraphQLClient);
	return <ApolloProvider client={client}>{children}</ApolloProvider>;
}
