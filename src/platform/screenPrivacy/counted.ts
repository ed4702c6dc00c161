import { createListeners } from "@/utils/listeners";
import type { ScreenPrivacy } from "./types";

/**
 * Counts the callers: the phone only has on and off, so the first caller to finish mustn't switch it off for
 * the others.
 */
export function counted(set: (isHidden: boolean) => void): ScreenPrivacy {
	let askers = 0;
	const { listen, tell } = createListeners();
	const change = (isHidden: boolean) => {
		set(isHidden);
		tell();
	};
	return {
		listen,
		isHidden: () => askers > 0,
		hide() {
			if (++askers === 1) change(true);
			let isDone = false;
			return () => {
				if (isDone) return;
				isDone = true;
				if (--askers === 0) change(false);
			};
		},
	};
}
