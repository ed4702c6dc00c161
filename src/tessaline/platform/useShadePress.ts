import { useState } from "react";

/** Longer than a double tap takes, shorter than anybody reads a sheet. */
const DOUBLE_TAP = 350;

/**
 * A press on the shade behind a sheet closes it. The second of two quick taps on what opened the sheet lands
 * there too, and would close it before anybody has seen it.
 */
export function useShadePress(onPress: () => void): () => void {
	const [shownAt] = useState(Date.now);
	return () => {
		// A clock that was set back in between mustn't keep it open.
		if (Math.abs(Date.now() - shownAt) > DOUBLE_TAP) onPress();
	};
}
