import type { PropsWithChildren } from "react";

/** Where a monitoring service starts with `buildConfiguration()`. There is none yet: it only renders the app. */
export function DatadogProvider({ children }: PropsWithChildren) {
	return children;
}
