import { useEffect, useRef } from "react";

/** A row that hasn't moved for this long has come to rest, since browsers have no event for it. */
const END_OF_MOVEMENT_DELAY_MS = 120;
/** After this time without movement, a finger no longer delays updates. */
const IDLE_FINGER_TIMEOUT_MS = 3000;

/** Follows the finger on a row, and calls `onEnd` once the row has come to rest without it. */
export function useEndOfMovement(onEnd: () => void) {
	const endTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
	/** What the finger on the row does. On phones, the touch events end when the drag begins. */
	const finger = useRef({ isTouching: false, isDragging: false });
	const isFingerOnRow = () => finger.current.isTouching || finger.current.isDragging;
	useEffect(() => () => clearTimeout(endTimer.current), []);

	const endMovement = () => {
		finger.current = { isTouching: false, isDragging: false };
		onEnd();
	};
	const endMovementUnlessTouched = () => {
		if (!isFingerOnRow()) return endMovement();
		// If the touched card was removed, the end of the touch isn't reported.
		endTimer.current = setTimeout(endMovement, IDLE_FINGER_TIMEOUT_MS);
	};
	/** Call it whenever the row moves. */
	const scheduleEndOfMovement = () => {
		clearTimeout(endTimer.current);
		endTimer.current = setTimeout(endMovementUnlessTouched, END_OF_MOVEMENT_DELAY_MS);
	};

	const endTouch = () => {
		finger.current.isTouching = false;
		scheduleEndOfMovement();
	};
	const fingerProps = {
		onTouchStart: () => {
			finger.current.isTouching = true;
		},
		onTouchEnd: endTouch,
		onTouchCancel: endTouch,
		onScrollBeginDrag: () => {
			finger.current.isDragging = true;
		},
		onScrollEndDrag: () => {
			finger.current.isDragging = false;
			scheduleEndOfMovement();
		},
	};
	return { isFingerOnRow, scheduleEndOfMovement, fingerProps };
}
