import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";

/** The ratings given since the app started. A list row forgets its own when it scrolls out of view. */
const rated = new Set<string>();
const { listen, tell } = createListeners();

export function noteRating(rating: string): void {
	rated.add(rating);
	tell();
}

export const useIsRated = (rating: string): boolean =>
	useSyncExternalStore(listen, () => rated.has(rating));
