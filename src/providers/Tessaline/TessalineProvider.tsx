import type { PropsWithChildren } from "react";

/** The design system's settings; so far it only renders the app. */
export function TessalineProvider({ children }: PropsWithChildren) {
	return children;
}
