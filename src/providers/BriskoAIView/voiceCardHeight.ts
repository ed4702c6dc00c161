import { useSyncExternalStore } from "react";
import { createListeners } from "@/utils/listeners";

let height = 0;
const { listen, tell } = createListeners();

/** Called by the assistant's card as it comes, changes and goes (0). */
export function showVoiceCardHeight(next: number): void {
	if (next === height) return;
	height = next;
	tell();
}

/** How much room the card takes at the top, the phone's own edge included. */
export const useVoiceCardHeight = (): number => useSyncExternalStore(listen, () => height);
