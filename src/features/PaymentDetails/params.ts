declare module "@/navigation/routes/params" {
	interface RouteParams {
		PaymentDetails: {
			/** The id of the payment's record. */
			balanceAdjustmentId: string;
			/** The payment attempt from which it was opened, if any. */
			sessionId?: string;
			/** The screen from which it was opened. */
			route?: string;
		};
	}
}

export {};
