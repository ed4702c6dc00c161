import type { ReaderEvent } from "@/platform/cardReader";
import { ACCEPTABLE_PAYMENT_INTENT_ERRORS } from "../charging/acceptableErrors";
import {
	answerCaptureRequest,
	answerIntentRequest,
	type RequestContext,
} from "./answerReaderRequests";
import type { CardPresentPayment } from "./cardPresentPayment";
import { READER_DISCONNECTED_CODE, CardReaderStep as Step } from "./paymentReaderState";
import { sendReaderCommand } from "./readerCommands";
import { type FailureState, toFailureState } from "./readerFailure";
import { shouldRecordImplicitTapToPayConsent } from "./tapToPayConsent";

const ALREADY_CONNECTED_CODE = 1110;

export interface ReaderPaymentOptions extends CardPresentPayment {
	amountToCharge: number;
	/** Called when the reader has been told to collect. */
	onPaymentInitiated?: () => void;
	/** The business has accepted the terms before, so that isn't recorded again. */
	hasAcceptedTtpIosTos?: boolean;
}

interface ReaderEventContext extends RequestContext<ReaderPaymentOptions> {
	/** Connects one of the readers nearby, or lets the user choose. */
	chooseReader: (serialNumbers: string[]) => void;
	connectReader: (serialNumber: string) => void;
	/** Reports a failure on the reader's side. */
	failPayment: (failure: FailureState) => void;
	recordConsent: (event: ReaderEvent["detail"]) => void;
}

/** Takes the next step of a payment after an event of the reader. */
export function handleReaderEvent(event: ReaderEvent["detail"], context: ReaderEventContext): void {
	const { latestOptionsRef, getState, updateState, connectReader, failPayment } = context;
	const state = getState();
	const { currentStep, isPaymentMethodTapToPay: isTapToPay } = state;
	const { serialNumber } = state.connectedReaderInfo;

	const discoverReaders = () => {
		updateState({ currentStep: Step.DISCOVERING_READERS });
		// Ends a search that was started ahead of time. It would block this one.
		sendReaderCommand({ actionName: "cancelDiscoverReaders" });
		sendReaderCommand({ actionName: "discoverReaders", isPaymentMethodTapToPay: isTapToPay });
	};
	const collectPayment = () => {
		const { amountToCharge, onPaymentInitiated } = latestOptionsRef.current;
		updateState({ currentStep: Step.COLLECTING_PAYMENT, updateProgress: undefined });
		sendReaderCommand({ actionName: "collectPayment", dollars: amountToCharge });
		onPaymentInitiated?.();
	};

	if (state.isInErrorState || state.earlierPayment) return;
	// Once the capture is sent, only the service's response counts, whatever happens to the reader.
	const isCapturing = currentStep >= Step.CAPTURING_PAYMENT_INTENT;
	if (isCapturing && event.action !== "onCollectPaymentComplete") return;
	switch (event.action) {
		case "onEnsureLocationPermissionComplete":
			if (isTapToPay) return discoverReaders();
			updateState({ currentStep: Step.TURNING_ON_BLUETOOTH });
			return sendReaderCommand({ actionName: "turnOnBluetooth" });
		case "onTurnOnBluetoothComplete":
			updateState({ currentStep: Step.FINDING_CONNECTED_READER });
			return sendReaderCommand({ actionName: "findConnectedReader" });
		case "onFindConnectedReaderComplete": {
			const { reader } = event.extra;
			// This phone's reader was found ahead of time.
			if (!reader && isTapToPay && serialNumber) return connectReader(serialNumber);
			if (!reader) return discoverReaders();
			updateState({ connectedReaderInfo: reader });
			return collectPayment();
		}
		case "onDiscoverReadersNext":
			if (currentStep === Step.DISCOVERING_READERS)
				context.chooseReader(event.extra.readers.map((reader) => reader.serialNumber));
			return;
		case "onReaderUpdateProgress":
			return updateState({ updateProgress: event.extra.progress });
		case "onConnectReaderComplete": {
			updateState({ connectedReaderInfo: event.extra.reader });
			// The phone connects only after its terms were accepted, so the consent can be recorded.
			const { hasAcceptedTtpIosTos } = latestOptionsRef.current;
			if (shouldRecordImplicitTapToPayConsent(hasAcceptedTtpIosTos, isTapToPay))
				context.recordConsent(event);
			return collectPayment();
		}
		case "onCardRead":
			latestOptionsRef.current.storeCardRead();
			return updateState({ isAuthorizing: true });
		case "createPaymentIntent":
			void answerIntentRequest(context);
			return;
		case "capturePaymentIntent":
			void answerCaptureRequest(context);
			return;
		case "onCollectPaymentComplete":
			if (state.balanceAdjustmentId) updateState({ currentStep: Step.PAYMENT_COMPLETE });
			return;
		case "onConnectReaderError":
			if (event.extra.errorCode === ALREADY_CONNECTED_CODE) return collectPayment();
			return failPayment(toFailureState(event.extra));
		case "onCollectPaymentError": {
			const { errorMessage, errorCode } = event.extra;
			// The phone's own reader is connected again if it is lost before a card is requested.
			const canReconnect = isTapToPay && currentStep === Step.COLLECTING_PAYMENT;
			if (canReconnect && serialNumber && errorCode === READER_DISCONNECTED_CODE)
				return connectReader(serialNumber);
			const isAcceptableError = ACCEPTABLE_PAYMENT_INTENT_ERRORS.includes(errorMessage);
			const errorText = isAcceptableError ? errorMessage : undefined;
			return failPayment({ ...toFailureState(event.extra), errorText });
		}
		case "onDiscoverReadersError":
			// Connecting a reader ends the search, which may report that as an error.
			if (currentStep !== Step.DISCOVERING_READERS) return;
			return failPayment(toFailureState(event.extra));
		case "onEnsureLocationPermissionError":
		case "onTurnOnBluetoothError":
			return failPayment(toFailureState(event.extra));
	}
}
