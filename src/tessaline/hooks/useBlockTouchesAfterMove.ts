import { useRef, useState } from "react";

const BLOCK_AFTER_MOVE_MS = 400;

/**
 * Takes a touch right after something has moved or changed, without passing it on: the finger was on its way to what
 * stood there before. What is added at the end moves nothing. For a `View` around the elements, which has to be inside
 * of what scrolls them: a phone doesn't scroll below a view that has taken the touch. Browsers send clicks past it.
 */
export function useBlockTouchesAfterMove(items: readonly unknown[]) {
	const previousRef = useRef({ items, movedAt: Number.NEGATIVE_INFINITY });
	const { items: previousItems, movedAt } = previousRef.current;
	const hasMoved = previousItems.some((item, index) => item !== items[index]);
	previousRef.current = { items, movedAt: hasMoved ? performance.now() : movedAt };
	// Stays the same, or a list would render all its rows again.
	const [handlers] = useState(() => ({
		onStartShouldSetResponderCapture: () =>
			performance.now() - previousRef.current.movedAt < BLOCK_AFTER_MOVE_MS,
	}));
	return handlers;
}
