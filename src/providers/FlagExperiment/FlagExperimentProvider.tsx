import type { PropsWithChildren } from "react";

/** Feature flags and experiments; so far it only renders the app. */
export function FlagExperimentProvider({ children }: PropsWithChildren) {
	return children;
}
