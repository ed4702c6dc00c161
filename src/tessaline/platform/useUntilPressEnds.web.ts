import { useLayoutEffect, useState } from "react";

let isPressed = false;
const waiting = new Set<() => void>();

// In the capturing phase: the field hears that it has lost the cursor right after.
addEventListener(
	"mousedown",
	() => {
		isPressed = true;
	},
	true,
);
for (const end of ["mouseup", "dragend"])
	addEventListener(
		end,
		() =>
			// The press itself is told after the button is up.
			setTimeout(() => {
				isPressed = false;
				for (const act of waiting) act();
			}),
		true,
	);

/**
 * For what stands open only while its field has the cursor. A press elsewhere takes the cursor away at once: what
 * folded then would move the pressed button from under the mouse, and nothing would happen.
 */
export function useUntilPressEnds(isOpen: boolean): boolean {
	const [isShown, setIsShown] = useState(isOpen);
	if (isOpen && !isShown) setIsShown(true);
	useLayoutEffect(() => {
		if (isOpen || !isShown) return;
		const fold = () => setIsShown(false);
		if (!isPressed) return fold();
		waiting.add(fold);
		return () => void waiting.delete(fold);
	}, [isOpen, isShown]);
	return isOpen || isShown;
}
