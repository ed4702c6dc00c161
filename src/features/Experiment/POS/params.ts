import type { ParamsOf } from "@/navigation/routes";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		PosExperiment: {
			/** The same steps with a film at their end: nothing is charged. */
			isDemo?: boolean;
		};
		PosTapToPayPayment: ParamsOf<"TapToPayPayment">;
	}
}
