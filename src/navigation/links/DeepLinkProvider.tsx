import type { PropsWithChildren } from "react";

/** Links that open screens; so far it only renders the app. */
export function DeepLinkProvider({ children }: PropsWithChildren) {
	return children;
}
