import type { PropsWithChildren } from "react";

/** Signs a person out whose session has ended; so far it only renders the app. */
export function LogoutProvider({ children }: PropsWithChildren) {
	return children;
}
