import type { QuoteStatusTypeEnum } from "@/graphql/enums";
import type { PaymentInfo } from "./cardReader/paymentReaderState";
import type { EarlierPayment } from "./charging/types";
import type { CollectPaymentData, PaymentMethodOption, TapToPayPreloadedData } from "./types";
import type { PayableWorkObjectTypes, SelectablePaymentMethods } from "./utils";

interface ReaderPayment {
	/** The invoice or quote that is paid. */
	modelId: string;
	route: PayableWorkObjectTypes;
	paymentInfo: PaymentInfo;
	tipAmount?: number;
}

/** The params of the screens between the choice of a method and the payment. */
interface ChosenPayment {
	preselectedPaymentMethod: PaymentMethodOption;
	collectPaymentData: CollectPaymentData;
	/** Without the tip. */
	paymentAmount: number;
	sessionId: string;
	/** For card readers. */
	paymentInfo: PaymentInfo;
	/** For the phone as a card reader. */
	preloadedData?: TapToPayPreloadedData;
}

interface EndedPayment {
	/** The record of the payment. */
	balanceAdjustmentId?: string;
	sessionId?: string;
	paymentMethod?: SelectablePaymentMethods;
	/** What was charged, without the tip. */
	paymentAmount?: number;
	tipAmount?: number;
	collectPaymentData: CollectPaymentData;
}

declare module "@/navigation/routes/params" {
	interface RouteParams {
		CollectPayment: {
			workObjectId?: string;
			workObjectType?: PayableWorkObjectTypes;
			clientId?: string;
			quoteStatus?: QuoteStatusTypeEnum;
			/** Identifies one attempt to take a payment. */
			sessionId?: string;
			/** The client was created by the current sale and has no name yet. */
			isClientNew?: boolean;
		};
		PaymentSummary: ChosenPayment;
		PaymentReview: ChosenPayment;
		EnterCardDetails: Pick<ChosenPayment, "collectPaymentData" | "paymentAmount" | "sessionId"> & {
			tipAmount?: number;
		};
		RecordOfflinePayment: Pick<
			ChosenPayment,
			"collectPaymentData" | "paymentAmount" | "sessionId"
		> & { preselectedPaymentMethod: SelectablePaymentMethods };
		CardReaderPayment: ReaderPayment & {
			/** Data of the invoice or quote for the next screens. The payment overlay has none. */
			collectPaymentData?: CollectPaymentData;
		};
		TapToPayPayment: ReaderPayment & {
			collectPaymentData: CollectPaymentData;
			/** Shows that only an admin can accept the phone's terms. */
			showTtpTosPermisssionError?: () => void;
			shouldRequestTtpIosTos?: boolean;
			preloadedData?: TapToPayPreloadedData;
		};
		PaymentConfirmation: EndedPayment;
		PaymentOutcome: EndedPayment & {
			paymentSuccessful: boolean;
			/** The payment was only recorded. */
			isOfflinePayment: boolean;
			/** Why nothing was charged, as a text for the user. */
			paymentOutcomeMessage?: string;
			/** An earlier payment that turned out to be made. Nothing was charged or recorded now. */
			earlier?: EarlierPayment;
			/** It isn't known yet whether the client was charged. */
			isUnclear?: boolean;
			/** Nothing is left to pay, so there is nothing to try again. */
			isSettled?: boolean;
			/**
			 * Set if the payment was made before the current sale was begun. If it was for another sale, the current one
			 * continues below this screen.
			 */
			earlierPaymentFor?: "sameSale" | "otherSale";
		};
	}
}
