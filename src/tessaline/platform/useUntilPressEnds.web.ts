import { useLayoutEffect, useState } from "react";

let isPressed = false;
const waiting = new Set<() => void>();

// In the capture phase, since the field loses the focus right afterwards.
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
			// The click event comes after the button is released.
			setTimeout(() => {
				isPressed = false;
				for (const act of waiting) act();
			}),
		true,
	);

/**
 * For elements that are open only while their field is focused. Keeps them open until a press elsewhere has ended.
 * Closing at once would move the pressed button away from under the mouse, and it would receive no click.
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
