import type { ReaderInfo } from "@/platform/cardReader";
import type { EarlierPayment } from "../charging";
import type { TapToPayPreloadedData } from "../types";

/** The steps of a payment at a reader, in order. */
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
	/** The currency's symbol. */
	currency: string;
	sessionId: string;
}

export interface PaymentReaderState {
	currentStep: CardReaderStep;
	connectedReaderInfo: ReaderInfo;
	/** The progress of the reader's software update, from 0 to 1. */
	updateProgress?: number;
	/** The record of the payment that was made. */
	balanceAdjustmentId?: string;
	paidAmount?: number;
	paidTipAmount?: number;
	/** An earlier payment that turned out to be made. No card was read now. */
	earlierPayment?: EarlierPayment;
	/** The card has been read, and its bank is asked: money may be held from now on. */
	isAuthorizing?: boolean;
	isInErrorState: boolean;
	/** For the log. */
	errorMessage?: string;
	/** The error shown to the user. Without it, the step decides the text. */
	errorText?: string;
	errorCode?: number;
	/** The reader's code for the error. */
	errorReason?: string;
	/** It isn't known yet whether the client was charged. */
	isUnclear?: boolean;
	/** Nothing is left to pay, for example since another user has taken the payment. */
	isSettled?: boolean;
	/** The serial numbers of several readers nearby, for the user to choose from. */
	nearbyReaders?: readonly string[];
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

/** Starts with what the phone has prepared while the user was still choosing how to pay. */
export function createOptimizedTapToPayReaderState(
	preloadedData: TapToPayPreloadedData | undefined,
): PaymentReaderState {
	const { connectedReaderInfo, discoveredReader, isConnectionReady } = preloadedData ?? {};
	const preparedState: PaymentReaderState = {
		...initTapToPayReaderState,
		currentStep: CardReaderStep.FINDING_CONNECTED_READER,
	};
	if (connectedReaderInfo) return { ...preparedState, connectedReaderInfo };
	if (!discoveredReader) return initTapToPayReaderState;
	// A reader that couldn't be connected before is searched for again.
	if (isConnectionReady) return preparedState;
	const { serialNumber } = discoveredReader;
	return { ...preparedState, connectedReaderInfo: { serialNumber } };
}

/** Doesn't need the reader's last event: the service has the payment. */
export const isPaymentComplete = ({ currentStep, balanceAdjustmentId }: PaymentReaderState) =>
	currentStep === CardReaderStep.PAYMENT_COMPLETE && Boolean(balanceAdjustmentId);

/** The reader was disconnected, at whatever step. */
export const READER_DISCONNECTED_CODE = 1100;
/** The user closed the terms that the phone shows. */
export const TERMS_CANCELLED_CODE = 2970;

/** The payment was cancelled, at the reader or on the phone. */
export const isCancelled = ({ errorReason, errorCode }: PaymentReaderState): boolean =>
	errorCode === TERMS_CANCELLED_CODE ||
	errorReason === "CANCELED" ||
	errorReason === "CANCELED_BY_READER";

/** In these steps an error is about the payment. In earlier ones it is about the reader. */
export const isPaymentError = (step: CardReaderStep): boolean =>
	[
		CardReaderStep.WAITING_FOR_PAYMENT_CAPTURE,
		CardReaderStep.CAPTURING_PAYMENT_INTENT,
		CardReaderStep.COMPLETING_PAYMENT,
	].includes(step);

/** Money moves or has moved, so the user can't leave the screen. */
export const isPaymentProcessing = ({ currentStep, isAuthorizing }: PaymentReaderState): boolean =>
	isAuthorizing ||
	[
		CardReaderStep.CAPTURING_PAYMENT_INTENT,
		CardReaderStep.COMPLETING_PAYMENT,
		CardReaderStep.PAYMENT_COMPLETE,
	].includes(currentStep);
