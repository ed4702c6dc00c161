import type { PropsWithChildren } from "react";

/** State that screens share, per person; so far it only renders the app. */
export function SessionStoreProvider({ children }: PropsWithChildren) {
	return children;
}
