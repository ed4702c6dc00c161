import { useRef } from "react";

const PAUSE = 500;

/**
 * Ignores taps for half a second after a press, and after `face` changes. A double tap would undo the first one, or hit
 * what has moved under the finger. And an answer may turn the button into its opposite just before the tap.
 */
export function useThrottledPress(face: unknown, press: () => void, isNew = false): () => void {
	const last = useRef({ face, at: isNew ? performance.now() : Number.NEGATIVE_INFINITY });
	if (last.current.face !== face) last.current = { face, at: performance.now() };
	return () => {
		const now = performance.now();
		if (now - last.current.at < PAUSE) return;
		last.current.at = now;
		press();
	};
}
