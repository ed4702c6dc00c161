import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";

/** The ratings given since the app started. A list row forgets its own when it scrolls out of view. */
const savedRatingKeys = new Set<string>();
const { subscribe, notify } = createListeners();

export function addRating(ratingKey: string): void {
	savedRatingKeys.add(ratingKey);
	notify();
}

export const useIsRated = (ratingKey: string): boolean =>
	useSyncExternalStore(subscribe, () => savedRatingKeys.has(ratingKey));
