import { useLayoutEffect, useState } from "react";

let isPressed = false;
const closeWhenPressEnds = new Set<() => void>();

// In the capture phase, since the field loses the focus right afterwards.
addEventListener(
	"mousedown",
	() => {
		isPressed = true;
	},
	true,
);
const endPress = () => {
	isPressed = false;
	for (const close of closeWhenPressEnds) close();
};
// The click event comes after the button is released.
const endPressAfterClick = () => setTimeout(endPress);
addEventListener("mouseup", endPressAfterClick, true);
addEventListener("dragend", endPressAfterClick, true);

/**
 * For elements that are open only while their field is focused. Keeps them open until a press elsewhere has ended.
 * Closing at once would move the pressed button away from under the mouse, and it would receive no click.
 */
export function useOpenUntilPressEnds(isOpen: boolean): boolean {
	const [isStillOpen, setIsStillOpen] = useState(isOpen);
	if (isOpen && !isStillOpen) setIsStillOpen(true);
	useLayoutEffect(() => {
		if (isOpen || !isStillOpen) return;
		const close = () => setIsStillOpen(false);
		if (!isPressed) return close();
		closeWhenPressEnds.add(close);
		return () => {
			closeWhenPressEnds.delete(close);
		};
	}, [isOpen, isStillOpen]);
	return isOpen || isStillOpen;
}
