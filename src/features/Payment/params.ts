import type { PaymentInfo } from "./cardReader/paymentReaderState";
import type { PayableWorkObjectTypes } from "./utils";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		CardReaderPayment: {
			/** The invoice or quote that is paid. */
			modelId: string;
			route: PayableWorkObjectTypes;
			paymentInfo: PaymentInfo;
			tipAmount?: number;
			/** What the screens after this one show of the work object; the payment overlay has none. */
			collectPaymentData?: object;
		};
	}
}
