import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";

/** The ratings given since the app started. A list row forgets its own when it scrolls out of view. */
const rated = new Set<string>();
const { subscribe, notify } = createListeners();

export function noteRating(rating: string): void {
	rated.add(rating);
	notify();
}

export const useIsRated = (rating: string): boolean =>
	useSyncExternalStore(subscribe, () => rated.has(rating));
