import type { PropsWithChildren } from "react";
import { isSecondTap } from "@/navigation/routes";

document.addEventListener(
	"click",
	(press) => {
		if (!isSecondTap(press.timeStamp, press.clientX, press.clientY)) return;
		press.stopPropagation();
		press.preventDefault();
	},
	true,
);

/**
 * Browsers don't need this root here: components with gestures bring their own, which keeps the first screen's script
 * small.
 */
export function GestureRoot({ children }: PropsWithChildren) {
	return children;
}
