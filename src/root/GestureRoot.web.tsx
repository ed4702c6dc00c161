import type { PropsWithChildren } from "react";

/** What needs gestures in a browser brings this root along, to keep the first screen's script small. */
export function GestureRoot({ children }: PropsWithChildren) {
	return children;
}
