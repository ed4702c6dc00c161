import type { PropsWithChildren } from "react";

/** The quick-add menu's state; so far it only renders the app. */
export function GlobalAddProvider({ children }: PropsWithChildren) {
	return children;
}
