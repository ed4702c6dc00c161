import type { ComponentType } from "react";
import { SetUpProvider } from "@/features/BriskoPayments/context";

/** Provides the state of the payments account's setup to all its screens. */
export const makePaymentsSetUpNavigationStack = (Stack: ComponentType) => () => (
	<SetUpProvider>
		<Stack />
	</SetUpProvider>
);
