import type { ScreenPrivacy } from "./types";

/** The phone knows only on and off, and would keep a second "on" for good. */
export function counted(set: (isHidden: boolean) => void): ScreenPrivacy {
	let askers = 0;
	return {
		hide() {
			if (++askers === 1) set(true);
			let isDone = false;
			return () => {
				if (isDone) return;
				isDone = true;
				if (--askers === 0) set(false);
			};
		},
	};
}
