import type { PropsWithChildren } from "react";

/** Data handed between screens; so far it only renders the app. */
export function NavigationDataProvider({ children }: PropsWithChildren) {
	return children;
}
