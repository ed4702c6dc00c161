import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";

let height = 0;
const { subscribe, notify } = createListeners();

/** Called when the assistant's card appears or changes its height, and with 0 when it disappears. */
export function showVoiceCardHeight(newHeight: number): void {
	if (newHeight === height) return;
	height = newHeight;
	notify();
}

/** The height that the card covers at the top, including the safe area. */
export const useVoiceCardHeight = (): number => useSyncExternalStore(subscribe, () => height);
