import { outside } from "../outside";

declare module "../outside" {
	interface News {
		"the screen is pulled down": undefined;
	}
}

/** A browser has no pull to refresh: the development menu tells of one. */
export const listenForPull = (onPull: () => void): (() => void) =>
	outside.listen("the screen is pulled down", onPull);

export const pullDown = () => void outside.send("the screen is pulled down", undefined);
