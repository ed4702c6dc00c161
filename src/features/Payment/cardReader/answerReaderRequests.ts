import type { RefObject } from "react";
import { storeOptional, USUAL_READER_KEY } from "@/utils/storage";
import type { CardPresentPayment, PaymentRefusal } from "./cardPresentPayment";
import { type PaymentReaderState, CardReaderStep as Step } from "./paymentReaderState";
import { cancelNativePaymentReaderProcesses, sendReaderCommand } from "./readerCommands";

/** How long to wait for the reader's last event after the service has the payment. */
const LAST_EVENT_TIMEOUT_MS = 3000;

export interface RequestContext<Payment extends CardPresentPayment = CardPresentPayment> {
	latestOptionsRef: RefObject<Payment>;
	/** Tells attempts apart, so that late responses of one don't reach the next. */
	attemptNumberRef: RefObject<number>;
	getState: () => PaymentReaderState;
	updateState: (changedState: Partial<PaymentReaderState>) => void;
	/** Reports a failure on the service's side. */
	failWithRefusal: (refusal: PaymentRefusal) => void;
}

/** The reader asks for the payment intent that it will charge. */
export async function answerIntentRequest({
	latestOptionsRef,
	attemptNumberRef,
	getState,
	updateState,
	failWithRefusal,
}: RequestContext): Promise<void> {
	const attemptNumber = attemptNumberRef.current;
	updateState({ currentStep: Step.CREATING_PAYMENT_INTENT });
	try {
		const intentOrPayment = await latestOptionsRef.current.createPaymentIntent();
		const isOutdated = attemptNumber !== attemptNumberRef.current;
		if (isOutdated || getState().isInErrorState) return;
		if ("earlierPayment" in intentOrPayment) {
			latestOptionsRef.current.cancelPaymentIntent({ mayTryAgain: false });
			cancelNativePaymentReaderProcesses();
			return updateState(intentOrPayment);
		}
		if ("balanceAdjustmentId" in intentOrPayment) {
			cancelNativePaymentReaderProcesses();
			return updateState({ ...intentOrPayment, currentStep: Step.PAYMENT_COMPLETE });
		}
		sendReaderCommand({
			actionName: "onCreatePaymentIntentComplete",
			paymentIntentId: intentOrPayment.paymentIntentId,
			secret: intentOrPayment.clientSecret,
		});
		updateState({ currentStep: Step.WAITING_FOR_PAYMENT_CAPTURE });
	} catch (error) {
		if (attemptNumber === attemptNumberRef.current) failWithRefusal(error as PaymentRefusal);
	}
}

/**
 * The reader has read the card, and asks to capture the money. The response can't reach a later attempt: a retry is only
 * offered after a failure, and during the capture `handleReaderEvent` ignores the reader's errors.
 */
export async function answerCaptureRequest({
	latestOptionsRef,
	getState,
	updateState,
	failWithRefusal,
}: RequestContext): Promise<void> {
	updateState({ currentStep: Step.CAPTURING_PAYMENT_INTENT, isAuthorizing: undefined });
	try {
		const completedPayment = await latestOptionsRef.current.capturePaymentIntent();
		const { connectedReaderInfo, isPaymentMethodTapToPay } = getState();
		const { serialNumber } = connectedReaderInfo;
		if (serialNumber && !isPaymentMethodTapToPay) storeOptional(USUAL_READER_KEY, serialNumber);
		updateState({ ...completedPayment, currentStep: Step.COMPLETING_PAYMENT });
		sendReaderCommand({ actionName: "onCapturePaymentIntentComplete" });
		setTimeout(() => updateState({ currentStep: Step.PAYMENT_COMPLETE }), LAST_EVENT_TIMEOUT_MS);
	} catch (error) {
		failWithRefusal(error as PaymentRefusal);
	}
}
