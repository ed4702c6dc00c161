import type { Locks } from "./types";

/** Tabs share one store. The browser releases the locks of a closed tab. */
export const locks: Locks = {
	hold(name, onHeld) {
		const lockManager = globalThis.navigator?.locks;
		if (!lockManager) {
			onHeld(false);
			return () => undefined;
		}
		let release = () => undefined as unknown;
		const released = new Promise((resolve) => {
			release = () => resolve(undefined);
		});
		let isWanted = true;
		const handleLock = (hadToWait: boolean) => {
			if (!isWanted) return undefined;
			onHeld(hadToWait);
			return released;
		};
		lockManager.request(name, { ifAvailable: true }, (lock) => {
			if (lock) return handleLock(false);
			// Not awaited, since the first request has to end.
			lockManager.request(name, () => handleLock(true));
			return undefined;
		});
		return () => {
			isWanted = false;
			release();
		};
	},
};
