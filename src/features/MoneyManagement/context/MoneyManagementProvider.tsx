import type { PropsWithChildren } from "react";

/** The business money account; so far it only renders the app. */
export function MoneyManagementProvider({ children }: PropsWithChildren) {
	return children;
}
