import type { Locks } from "./types";

/** On a phone the app runs once. */
export const locks: Locks = {
	hold(_name, onHeld) {
		onHeld(false);
		return () => undefined;
	},
};
