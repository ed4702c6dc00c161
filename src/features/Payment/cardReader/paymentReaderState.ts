import type { ReaderInfo } from "@/platform/cardReader";
import type { EarlierPayment } from "../charging";
import type { TapToPayPreloadedData } from "../types";

/** The road of a payment at a reader, in its order. */
export enum CardReaderStep {
	ENSURING_LOCATION_PERMISSION = 1,
	TURNING_ON_BLUETOOTH,
	FINDING_CONNECTED_READER,
	DISCOVERING_READERS,
	CONNECTING_READER,
	COLLECTING_PAYMENT,
	CREATING_PAYMENT_INTENT,
	WAITING_FOR_PAYMENT_CAPTURE,
	CAPTURING_PAYMENT_INTENT,
	COMPLETING_PAYMENT,
	PAYMENT_COMPLETE,
	CANCELLED_PAYMENT,
}

export interface PaymentInfo {
	/** In the account's currency, without the tip. */
	amountToCharge: number;
	outstandingBalance: number;
	/** Its symbol. */
	currency: string;
	sessionId: string;
}

export interface PaymentReaderState {
	currentStep: CardReaderStep;
	connectedReaderInfo: ReaderInfo;
	/** From 0 to 1 while the reader gets new software. */
	updateProgress?: number;
	/** The record of the payment that was made. */
	balanceAdjustmentId?: string;
	paidAmount?: number;
	paidTipAmount?: number;
	/** This one was found to be made, and no card was read. */
	earlier?: EarlierPayment;
	/** The card has been read, and its bank is asked: money may be held from now on. */
	isAuthorizing?: boolean;
	isInErrorState: boolean;
	/** For the log. */
	errorMessage?: string;
	/** For people; without it the step says what went wrong. */
	errorText?: string;
	errorCode?: number;
	/** The reader's own word for what went wrong. */
	errorReason?: string;
	/** Nobody knows yet whether the client was charged. */
	isUnclear?: boolean;
	/** The phone itself is the reader. */
	isPaymentMethodTapToPay: boolean;
}

export const initCardReaderState: PaymentReaderState = {
	currentStep: CardReaderStep.ENSURING_LOCATION_PERMISSION,
	connectedReaderInfo: {},
	isInErrorState: false,
	isPaymentMethodTapToPay: false,
};
export const initTapToPayReaderState: PaymentReaderState = {
	...initCardReaderState,
	isPaymentMethodTapToPay: true,
};

/** Begins with the phone that was made ready while somebody was still choosing how to pay. */
export function createOptimizedTapToPayReaderState(
	preloadedData: TapToPayPreloadedData | undefined,
): PaymentReaderState {
	const { connectedReaderInfo, discoveredReader, isConnectionReady } = preloadedData ?? {};
	if (!connectedReaderInfo && !discoveredReader) return initTapToPayReaderState;
	return {
		...initTapToPayReaderState,
		currentStep: CardReaderStep.FINDING_CONNECTED_READER,
		// One that couldn't be connected before is searched for anew.
		connectedReaderInfo:
			connectedReaderInfo ??
			(isConnectionReady ? {} : { serialNumber: discoveredReader?.serialNumber }),
	};
}

/** Also without the reader's last word: the service has the payment. */
export const isPaymentComplete = ({ currentStep, balanceAdjustmentId }: PaymentReaderState) =>
	currentStep === CardReaderStep.PAYMENT_COMPLETE && Boolean(balanceAdjustmentId);

/** A reader that was lost, at whatever step. */
export const READER_LOST = 1100;
/** Somebody closed the terms that a phone asks for. */
export const TERMS_CANCELLED = 2970;

/** Somebody has changed his mind, at the reader or on the phone. */
export const isCancelled = ({ errorReason, errorCode }: PaymentReaderState): boolean =>
	errorCode === TERMS_CANCELLED ||
	errorReason === "CANCELED" ||
	errorReason === "CANCELED_BY_READER";

/** What fails here is the payment; before, it is the reader. */
export const isPaymentError = (step: CardReaderStep): boolean =>
	[
		CardReaderStep.WAITING_FOR_PAYMENT_CAPTURE,
		CardReaderStep.CAPTURING_PAYMENT_INTENT,
		CardReaderStep.COMPLETING_PAYMENT,
	].includes(step);

/** Money moves or has moved: nobody leaves now. */
export const isPaymentProcessing = ({ currentStep, isAuthorizing }: PaymentReaderState): boolean =>
	isAuthorizing ||
	[
		CardReaderStep.CAPTURING_PAYMENT_INTENT,
		CardReaderStep.COMPLETING_PAYMENT,
		CardReaderStep.PAYMENT_COMPLETE,
	].includes(currentStep);
