import type { PropsWithChildren } from "react";

/** The assistant's state; so far it only renders the app. */
export function BriskoAIViewProvider({ children }: PropsWithChildren) {
	return children;
}
