import type { PushMessage } from "@/platform/push";

type Receive = (message: PushMessage) => void;
let host: Receive | undefined;

/** The app's one card host gets every message that is to be shown; the answer ends that. */
export function receiveCards(receive: Receive): () => void {
	host = receive;
	return () => {
		if (host === receive) host = undefined;
	};
}

export const showCard = (message: PushMessage): void => host?.(message);
