import type { PropsWithChildren } from "react";

/** The main client for every screen; so far it only renders the app. */
export function ApolloGQLProvider({ children }: PropsWithChildren) {
	return children;
}
