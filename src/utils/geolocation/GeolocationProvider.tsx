import type { PropsWithChildren } from "react";

/** Location timers; so far it only renders the app. */
export function GeolocationProvider({ children }: PropsWithChildren) {
	return children;
}
