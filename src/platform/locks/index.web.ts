import type { Locks } from "./types";

/** Tabs share one store. The browser releases the locks of a closed tab. */
export const locks: Locks = {
	hold(name, onHeld) {
		const manager = globalThis.navigator?.locks;
		if (!manager) {
			onHeld(false);
			return () => undefined;
		}
		let giveUp = () => undefined as unknown;
		const untilGivenUp = new Promise((resolve) => {
			giveUp = () => resolve(undefined);
		});
		let isWanted = true;
		const held = (hadToWait: boolean) => {
			if (!isWanted) return undefined;
			onHeld(hadToWait);
			return untilGivenUp;
		};
		manager.request(name, { ifAvailable: true }, (lock) => {
			if (lock) return held(false);
			// Not awaited, since the first request has to end.
			manager.request(name, () => held(true));
			return undefined;
		});
		return () => {
			isWanted = false;
			giveUp();
		};
	},
};
