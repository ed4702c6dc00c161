import { navigationRef } from "./navigationRef";

/** Longer than the pause within a double tap, and shorter than between two intended taps. In milliseconds. */
export const DOUBLE_TAP = 300;
/** About a finger's width. */
const REACH = 44;

let first = { screen: "", at: -DOUBLE_TAP, x: 0, y: 0 };
let isDouble = false;

/** Whether the tap that is being handled is the second half of a double tap, also if the screen is the same. */
export const isDoubleTap = () => isDouble;

/**
 * Whether a tap is the second half of a double tap whose first half has opened another screen. It would hit whatever is
 * now under the finger. `at` is the time of the touch, since a slow phone handles it late.
 */
export function isSecondTap(at: number, x: number, y: number): boolean {
	const screen = navigationRef.current?.getCurrentRoute()?.key ?? "";
	isDouble = at - first.at < DOUBLE_TAP && Math.hypot(x - first.x, y - first.y) < REACH;
	const isSecond = isDouble && screen !== first.screen;
	if (!isSecond) first = { screen, at, x, y };
	return isSecond;
}
