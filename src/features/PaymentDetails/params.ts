declare module "@/navigation/routes/params" {
	interface RouteParams {
		PaymentDetails: {
			/** Of the payment's record. */
			balanceAdjustmentId: string;
			/** The attempt that made it, when one comes from there. */
			sessionId?: string;
			/** Where one comes from. */
			route?: string;
		};
	}
}

export {};
