import { useRef } from "react";

const IGNORED_MS = 500;

/**
 * Ignores taps for half a second after a press, and after `buttonState` changes. A double tap would undo the first one, or
 * hit what has moved under the finger. And a query's result may turn the button into its opposite just before the tap.
 * With `isNew`, taps are also ignored just after the button has appeared.
 */
export function useThrottledPress(
	buttonState: unknown,
	onPress: () => void,
	isNew = false,
): () => void {
	const lastChange = useRef({
		buttonState,
		changedAt: isNew ? performance.now() : Number.NEGATIVE_INFINITY,
	});
	if (lastChange.current.buttonState !== buttonState)
		lastChange.current = { buttonState, changedAt: performance.now() };
	return () => {
		const now = performance.now();
		if (now - lastChange.current.changedAt < IGNORED_MS) return;
		lastChange.current.changedAt = now;
		onPress();
	};
}
