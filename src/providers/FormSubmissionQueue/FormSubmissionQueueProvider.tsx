import type { PropsWithChildren } from "react";

/** The queue of filled-in forms; so far it only renders the app. */
export function FormSubmissionQueueProvider({ children }: PropsWithChildren) {
	return children;
}
