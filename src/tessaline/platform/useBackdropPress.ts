import { useState } from "react";

/** Longer than a double tap, and shorter than it takes to read a sheet. */
const DOUBLE_TAP_MS = 350;

/** Closes a sheet when its backdrop is pressed, except by the second half of the double tap that opened it. */
export function useBackdropPress(onPress: () => void): () => void {
	const [openedAt] = useState(Date.now);
	return () => {
		// An absolute value, since the clock may have been set back meanwhile.
		if (Math.abs(Date.now() - openedAt) > DOUBLE_TAP_MS) onPress();
	};
}
