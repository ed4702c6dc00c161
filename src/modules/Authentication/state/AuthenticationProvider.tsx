import type { PropsWithChildren } from "react";

/** Who is signed in; so far it only renders the app. */
export function AuthenticationProvider({ children }: PropsWithChildren) {
	return children;
}
