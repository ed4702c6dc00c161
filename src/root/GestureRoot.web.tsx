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

/** What needs gestures in a browser brings this root along, to keep the first screen's script small. */
export function GestureRoot({ children }: PropsWithChildren) {
	return children;
}
