import type { PropsWithChildren } from "react";

/** The client whose writes survive being offline; so far it only renders the app. */
export function ApolloClientProvider({ children }: PropsWithChildren) {
	return children;
}
