import { navigationRef } from "./navigationRef";

/** Longer than the pause within a double tap, and shorter than between two intended taps. In milliseconds. */
const DOUBLE_TAP = 300;
/** About a finger's width. */
const REACH = 44;
/** A touch becomes a press within this time. Screen readers press without a touch. */
const PRESS = 1000;

let first = { screen: "", at: -DOUBLE_TAP, x: 0, y: 0 };
let doubleAt = Number.NEGATIVE_INFINITY;

/** Whether the press that is being handled is the second half of a double tap, also if the screen is the same. */
export const isDoubleTap = () => performance.now() - doubleAt < PRESS;

/**
 * Whether a tap is the second half of a double tap whose first half has opened another screen. It would hit whatever is
 * now under the finger. `at` is the time of the touch, since a slow phone handles it late.
 */
export function isSecondTap(at: number, x: number, y: number): boolean {
	const screen = navigationRef.current?.getCurrentRoute()?.key ?? "";
	const isDouble = at - first.at < DOUBLE_TAP && Math.hypot(x - first.x, y - first.y) < REACH;
	doubleAt = isDouble ? performance.now() : Number.NEGATIVE_INFINITY;
	const isSecond = isDouble && screen !== first.screen;
	if (!isSecond) first = { screen, at, x, y };
	return isSecond;
}
