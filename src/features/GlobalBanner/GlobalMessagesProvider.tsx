import type { PropsWithChildren } from "react";

/** The service's messages to everybody; so far it only renders the app. */
export function GlobalMessagesProvider({ children }: PropsWithChildren) {
	return children;
}
