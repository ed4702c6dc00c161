import type { ParamsOf } from "@/navigation/routes";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		PosExperiment: {
			/** The same steps with a simulated payment: nothing is charged. */
			isDemo?: boolean;
		};
		PosTapToPayPayment: ParamsOf<"TapToPayPayment">;
	}
}
