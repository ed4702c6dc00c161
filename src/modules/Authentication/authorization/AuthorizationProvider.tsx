import type { PropsWithChildren } from "react";

/** What the person may do; so far it only renders the app. */
export function AuthorizationProvider({ children }: PropsWithChildren) {
	return children;
}
