import type { PropsWithChildren } from "react";

/** The camera's session; so far it only renders the app. */
export function BriskoCamProvider({ children }: PropsWithChildren) {
	return children;
}
