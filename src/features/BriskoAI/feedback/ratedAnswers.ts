import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";

/** The ratings given since the app was started. A row that has left the screen is built anew. */
const rated = new Set<string>();
const { listen, tell } = createListeners();

export function noteRating(rating: string): void {
	rated.add(rating);
	tell();
}

export const useIsRated = (rating: string): boolean =>
	useSyncExternalStore(listen, () => rated.has(rating));
