import { useSyncExternalStore } from "react";

/** How far the current toast extends from the bottom edge; 0 without one. */
let toastHeight = 0;
const listeners = new Set<() => void>();

const subscribe = (listener: () => void) => {
	listeners.add(listener);
	return () => {
		listeners.delete(listener);
	};
};

export function setToastHeight(points: number): void {
	toastHeight = points;
	for (const listener of listeners) listener();
}

/** Floating elements move up by this height. */
export const useToastHeight = (): number => useSyncExternalStore(subscribe, () => toastHeight);
