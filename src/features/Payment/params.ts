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

/** What the screens between the choice and the payment are opened with. */
interface ChosenPayment {
	preselectedPaymentMethod: PaymentMethodOption;
	collectPaymentData: CollectPaymentData;
	/** Without the tip. */
	paymentAmount: number;
	sessionId: string;
	/** For readers. */
	paymentInfo: PaymentInfo;
	/** For the phone as a reader. */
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
			/** Tells one attempt to take a payment from others. */
			sessionId?: string;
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
			/** What the screens after this one show of the work object; the payment overlay has none. */
			collectPaymentData?: CollectPaymentData;
		};
		TapToPayPayment: ReaderPayment & {
			collectPaymentData: CollectPaymentData;
			/** Says that only an admin can accept the phone's terms. */
			showTtpTosPermisssionError?: () => void;
			shouldRequestTtpIosTos?: boolean;
			preloadedData?: TapToPayPreloadedData;
		};
		PaymentConfirmation: EndedPayment;
		PaymentOutcome: EndedPayment & {
			paymentSuccessful: boolean;
			/** It was only written down. */
			isOfflinePayment: boolean;
			/** Why nothing was charged, in words for people. */
			paymentOutcomeMessage?: string;
			/** This one was found to be made, and nothing was charged or recorded now. */
			earlier?: EarlierPayment;
			/** Nobody knows yet whether it was charged. */
			isUnclear?: boolean;
			/** The sale before the one at hand, which goes on under this screen. */
			isEarlierSale?: boolean;
			/** It was made for just such a sale, before this one was begun. */
			isFromBefore?: boolean;
		};
	}
}
