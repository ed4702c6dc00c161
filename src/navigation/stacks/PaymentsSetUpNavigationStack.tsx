import type { ComponentType } from "react";
import { SetUpProvider } from "@/features/BriskoPayments/context";

/** All screens of the payments account know how far its set-up has come. */
export const makePaymentsSetUpNavigationStack = (Stack: ComponentType) => () => (
	<SetUpProvider>
		<Stack />
	</SetUpProvider>
);
