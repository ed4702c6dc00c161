import { createListeners } from "@/utils/listeners";
import type { ScreenPrivacy } from "./types";

/**
 * Counts the callers: the phone only has on and off, so the first caller to finish mustn't switch it off for
 * the others.
 */
export function createScreenPrivacy(setHidden: (isHidden: boolean) => void): ScreenPrivacy {
	let callerCount = 0;
	const { listen, tell } = createListeners();
	const changeHidden = (isHidden: boolean) => {
		setHidden(isHidden);
		tell();
	};
	return {
		listen,
		isHidden: () => callerCount > 0,
		hide() {
			if (++callerCount === 1) changeHidden(true);
			let isReleased = false;
			return () => {
				if (isReleased) return;
				isReleased = true;
				if (--callerCount === 0) changeHidden(false);
			};
		},
	};
}
