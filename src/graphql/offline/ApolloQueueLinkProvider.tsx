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
		// On Android, the app may run on without its UI and send writes from notifications. The queue stays open for
		// them.
		return () => queueLink.open();
	}, [isOnline, queueLink]);
	return { queueLink };
}

export function ApolloQueueLinkProvider({ children }: PropsWithChildren) {
	const { queueLink } = useQueueLink();
	return <ApolloQueueLinkContext value={queueLink}>{children}</ApolloQueueLinkContext>;
}
