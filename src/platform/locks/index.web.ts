import type { Locks } from "./types";

/** Tabs share one store. The browser releases the locks of a closed tab. */
export const locks: Locks = {
	hold(name, onHeld) {
		const lockManager = globalThis.navigator?.locks;
		if (!lockManager) {
			onHeld(false);
			return () => undefined;
		}
		let isReleased = false;
		let resolveRelease = () => {};
		const release = new Promise<void>((resolve) => {
			resolveRelease = resolve;
		});
		/** The browser holds the lock until the returned promise resolves. */
		const handleLock = (hadToWait: boolean): Promise<void> | undefined => {
			if (isReleased) return undefined;
			onHeld(hadToWait);
			return release;
		};
		lockManager.request(name, { ifAvailable: true }, (lock) => {
			if (lock) return handleLock(false);
			// Not awaited, since the first request has to end.
			lockManager.request(name, () => handleLock(true));
			return undefined;
		});
		return () => {
			isReleased = true;
			resolveRelease();
		};
	},
};
