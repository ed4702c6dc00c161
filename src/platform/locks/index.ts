import type { Locks } from "./types";

/** On a phone only one instance of the app runs. */
export const locks: Locks = {
	hold(_name, onHeld) {
		onHeld(false);
		return () => undefined;
	},
};
