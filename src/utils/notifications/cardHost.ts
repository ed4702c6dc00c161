import type { PushMessage } from "@/platform/push";

type ShowCard = (message: PushMessage) => void;
let registeredHost: ShowCard | undefined;

/** Registers the component that shows message cards. Returns a function that unregisters it. */
export function registerCardHost(host: ShowCard): () => void {
	registeredHost = host;
	return () => {
		if (registeredHost === host) registeredHost = undefined;
	};
}

/** Does nothing while no host is registered. */
export const showCard: ShowCard = (message) => registeredHost?.(message);
