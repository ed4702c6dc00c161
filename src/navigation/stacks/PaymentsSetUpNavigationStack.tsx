import { SetUpProvider } from "@/features/BriskoPayments/context";
import { createStack } from "./screens";

const Stack = createStack(["paymentsSetUp"]);

/** All screens of the payments account know how far its set-up has come. */
export const PaymentsSetUpNavigationStack = () => (
	<SetUpProvider>
		<Stack />
	</SetUpProvider>
);
