import { outside } from "../outside";

declare module "../outside" {
	interface Events {
		"the screen is pulled down": undefined;
	}
}

/** Browsers have no pull to refresh: the development menu simulates it. */
export const listenForPull = (onPull: () => void): (() => void) =>
	outside.listen("the screen is pulled down", onPull);

export const pullDown = () => void outside.send("the screen is pulled down", undefined);
