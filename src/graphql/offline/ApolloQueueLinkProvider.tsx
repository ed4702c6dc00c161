import { createContext, type PropsWithChildren, useContext, useEffect } from "react";
import { useIsDeviceOnline } from "@/providers/NetInfo";
import { sharedQueue } from "./getRetryableClient";
import type { QueueLink } from "./QueueLink";

export const ApolloQueueLinkContext = createContext(sharedQueue);
ApolloQueueLinkContext.displayName = "ApolloQueueLinkContext";

/** The queue of the writes, which are held back while the phone is offline. */
export function useQueueLink(): { queueLink: QueueLink } {
	const queueLink = useContext(ApolloQueueLinkContext);
	const isOnline = useIsDeviceOnline();
	useEffect(() => {
		if (isOnline) queueLink.open();
		else queueLink.close();
		// An Android may go on without the app's window, and with what is tapped in its notices. Each attempt waits for
		// the line by itself, too.
		return () => queueLink.open();
	}, [isOnline, queueLink]);
	return { queueLink };
}

export function ApolloQueueLinkProvider({ children }: PropsWithChildren) {
	const { queueLink } = useQueueLink();
	return <ApolloQueueLinkContext value={queueLink}>{children}</ApolloQueueLinkContext>;
}
