import type { PushMessage } from "@/platform/push";

type Receive = (message: PushMessage) => void;
let host: Receive | undefined;

/** Registers the component that shows message cards. Returns a function that unregisters it. */
export function registerCardHost(receive: Receive): () => void {
	host = receive;
	return () => {
		if (host === receive) host = undefined;
	};
}

export const showCard = (message: PushMessage): void => host?.(message);
