import { useRef } from "react";

const PAUSE = 500;

/**
 * A second tap with wet hands would undo the first, or hit what that has just put under the finger. And a button may
 * turn into its opposite while the thumb is on its way, since an answer has come. So for half a second after a press
 * and after each new `face` nothing happens there.
 */
export function useSettledPress(face: unknown, press: () => void, isNew = false): () => void {
	const last = useRef({ face, at: isNew ? performance.now() : Number.NEGATIVE_INFINITY });
	if (last.current.face !== face) last.current = { face, at: performance.now() };
	return () => {
		const now = performance.now();
		if (now - last.current.at < PAUSE) return;
		last.current.at = now;
		press();
	};
}
