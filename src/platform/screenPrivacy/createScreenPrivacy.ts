import { createListeners } from "@/utils/listeners";
import type { ScreenPrivacy } from "./types";

/**
 * Counts the callers: the phone only has on and off, so the first caller to finish mustn't switch it off for
 * the others.
 */
export function createScreenPrivacy(setHidden: (isHidden: boolean) => void): ScreenPrivacy {
	let callerCount = 0;
	const listeners = createListeners();
	const changeHidden = (isHidden: boolean) => {
		setHidden(isHidden);
		listeners.notify();
	};
	return {
		listen: listeners.subscribe,
		isHidden: () => callerCount > 0,
		hide() {
			callerCount++;
			if (callerCount === 1) changeHidden(true);
			let isReleased = false;
			return () => {
				if (isReleased) return;
				isReleased = true;
				callerCount--;
				if (callerCount === 0) changeHidden(false);
			};
		},
	};
}
