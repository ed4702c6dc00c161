import { useRef } from "react";

const IGNORED_MS = 500;

interface ButtonChanges {
	/** After a change, taps are ignored too: a query's result may turn the button into its opposite just before one. */
	buttonState?: unknown;
	/** Taps are also ignored just after the button has appeared. */
	isNew?: boolean;
}

/** Ignores taps for half a second after a press: a double tap would undo the first one, or hit what has moved there. */
export function useThrottledPress(
	onPress: () => void,
	{ buttonState, isNew = false }: ButtonChanges,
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
