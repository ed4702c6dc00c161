import { navigationRef } from "./navigationRef";

/** Longer than the pause within a double tap, shorter than between two presses that are meant. */
export const DOUBLE_TAP = 300;
/** A finger's width. */
const REACH = 44;

let first = { screen: "", at: -DOUBLE_TAP, x: 0, y: 0 };

/**
 * Whether a press is the second half of a double tap whose first half has changed the screen: it would press
 * what now lies there. `at` is when the finger came down, since a slow phone hears of it late.
 */
export function isSecondTap(at: number, x: number, y: number): boolean {
	const screen = navigationRef.current?.getCurrentRoute()?.key ?? "";
	const isSecond =
		screen !== first.screen &&
		at - first.at < DOUBLE_TAP &&
		Math.hypot(x - first.x, y - first.y) < REACH;
	if (!isSecond) first = { screen, at, x, y };
	return isSecond;
}
