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

/** Not needed here: components with gestures bring their own root, to keep the first script small. */
export function GestureRoot({ children }: PropsWithChildren) {
	return children;
}
