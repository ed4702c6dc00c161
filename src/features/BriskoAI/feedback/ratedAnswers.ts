import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";

/** The answers rated since the app was started. A row that has left the screen is built anew. */
const rated = new Set<string>();
const { listen, tell } = createListeners();

export function noteRating(requestId: string): void {
	rated.add(requestId);
	tell();
}

export const useIsRated = (requestId: string): boolean =>
	useSyncExternalStore(listen, () => rated.has(requestId));
