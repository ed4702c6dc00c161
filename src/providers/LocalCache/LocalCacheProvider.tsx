import type { PropsWithChildren } from "react";

/** Form drafts; so far it only renders the app. */
export function LocalCacheProvider({ children }: PropsWithChildren) {
	return children;
}
