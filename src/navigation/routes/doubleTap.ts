import { navigationRef } from "./navigationRef";

/** Longer than the pause within a double tap, and shorter than between two intended taps. */
const DOUBLE_TAP_MS = 300;
/** About a finger's width. */
const DOUBLE_TAP_DISTANCE_PX = 44;
/** A touch becomes a press within this time. Screen readers press without a touch. */
const PRESS_MS = 1000;

let firstTap = { screen: "", at: -DOUBLE_TAP_MS, x: 0, y: 0 };
let doubleTappedAt = Number.NEGATIVE_INFINITY;

/** Whether the press that is being handled is the second half of a double tap, also if the screen is the same. */
export const isDoubleTap = () => performance.now() - doubleTappedAt < PRESS_MS;

/**
 * Whether a tap is the second half of a double tap whose first half has opened another screen. It would hit whatever is
 * now under the finger. `at` is the time of the touch, since a slow phone handles it late.
 */
export function isSecondTap(at: number, x: number, y: number): boolean {
	const screen = navigationRef.current?.getCurrentRoute()?.key ?? "";
	const distance = Math.hypot(x - firstTap.x, y - firstTap.y);
	const isDouble = at - firstTap.at < DOUBLE_TAP_MS && distance < DOUBLE_TAP_DISTANCE_PX;
	doubleTappedAt = isDouble ? performance.now() : Number.NEGATIVE_INFINITY;
	const isOnNewScreen = isDouble && screen !== firstTap.screen;
	if (!isOnNewScreen) firstTap = { screen, at, x, y };
	return isOnNewScreen;
}
