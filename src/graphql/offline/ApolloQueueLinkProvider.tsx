import { createContext, type PropsWithChildren, useContext, useEffect } from "react";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { sharedQueue } from "./getRetryableClient";
import type { QueueLink } from "./QueueLink";

export const ApolloQueueLinkContext = createContext(sharedQueue);
ApolloQueueLinkContext.displayName = "ApolloQueueLinkContext";

/** The queue of the writes. It is closed while the phone is offline. */
export function useQueueLink(): { queueLink: QueueLink } {
	const queueLink = useContext(ApolloQueueLinkContext);
	const isOnline = useIsDeviceOnline();
	useEffect(() => {
		if (isOnline) queueLink.open();
		else queueLink.close();
		// On Android the process may go on without its UI, and handle buttons of notifications. The queue stays open
		// then: `attemptLink` waits for a connection too.
		return () => queueLink.open();
	}, [isOnline, queueLink]);
	return { queueLink };
}

export function ApolloQueueLinkProvider({ children }: PropsWithChildren) {
	const { queueLink } = useQueueLink();
	return <ApolloQueueLinkContext value={queueLink}>{children}</ApolloQueueLinkContext>;
}
