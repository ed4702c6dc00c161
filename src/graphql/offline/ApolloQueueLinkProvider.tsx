import type { PropsWithChildren } from "react";

/** The queue that holds writes while the phone is offline; so far it only renders the app. */
export function ApolloQueueLinkProvider({ children }: PropsWithChildren) {
	return children;
}
