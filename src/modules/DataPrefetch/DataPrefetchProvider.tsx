import type { PropsWithChildren } from "react";

/** Fetches ahead what is needed offline; so far it only renders the app. */
export function DataPrefetchProvider({ children }: PropsWithChildren) {
	return children;
}
