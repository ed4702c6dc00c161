import type { PropsWithChildren } from "react";

/** Real-user monitoring; so far it only renders the app. */
export function DatadogProvider({ children }: PropsWithChildren) {
	return children;
}
