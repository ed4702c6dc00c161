import type { PropsWithChildren } from "react";

/** The setup wizard's state; so far it only renders the app. */
export function SetupWizardProvider({ children }: PropsWithChildren) {
	return children;
}
