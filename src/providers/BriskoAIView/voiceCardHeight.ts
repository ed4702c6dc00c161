import { useSyncExternalStore } from "react";

let height = 0;
const listeners = new Set<() => void>();

/** Called by the assistant's card as it comes, changes and goes (0). */
export function showVoiceCardHeight(next: number): void {
	if (next === height) return;
	height = next;
	for (const tell of listeners) tell();
}

const subscribe = (listener: () => void) => {
	listeners.add(listener);
	return () => listeners.delete(listener);
};

/** How much room the card takes at the top, the phone's own edge included. */
export const useVoiceCardHeight = (): number => useSyncExternalStore(subscribe, () => height);
