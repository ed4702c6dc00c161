import { useSyncExternalStore } from "react";

/** The answers rated since the app was started. A row that has left the screen is built anew. */
const rated = new Set<string>();
const listeners = new Set<() => void>();

const listen = (listener: () => void) => {
	listeners.add(listener);
	return () => void listeners.delete(listener);
};

export function noteRating(requestId: string): void {
	rated.add(requestId);
	for (const listener of listeners) listener();
}

export const useIsRated = (requestId: string): boolean =>
	useSyncExternalStore(listen, () => rated.has(requestId));
