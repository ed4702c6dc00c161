import type { PropsWithChildren } from "react";

/** Whether to ask for a review; so far it only renders the app. */
export function AppReviewProvider({ children }: PropsWithChildren) {
	return children;
}
