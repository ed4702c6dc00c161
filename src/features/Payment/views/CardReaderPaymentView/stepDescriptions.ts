/*
 * Turns the state of a payment into what the user sees: a heading, an optional detail and a
 * picture. One function speaks for a separate card reader, the other for a phone that reads the
 * card itself. ReaderProgress renders the result and may replace both texts during a search for an
 * earlier payment, but it keeps the picture.
 */
import type { IntlShape } from "react-intl";
import type { Shape } from "@/components/Picture";
import { CardReaderStep as Step } from "../../cardReader/paymentReaderState";
import { messages } from "./messages";
import { convertRawToPercentage } from "./readerFormats";
import { phonePicture, readerPicture } from "./readerPicture";

type FormatMessage = IntlShape["formatMessage"];

export interface StepDescription {
	heading: string;
	/**
	 * When this is missing, ReaderProgress renders a space in its place, so the layout doesn't
	 * jump between steps.
	 */
	detail?: string;
	picture: Shape[];
}

interface ReaderStatus {
	currentStep: Step;
	/** The card has been read, and its bank is authorising the payment. */
	isAuthorizing: boolean;
	/** The progress of the reader's software update, from 0 to 1. */
	updateProgress?: number;
}

/** What a card reader does now. */
export function describeReaderStep(
	{ currentStep, isAuthorizing, updateProgress }: ReaderStatus,
	formatMessage: FormatMessage,
): StepDescription {
	// Comes before the switch because the flag outranks the step: while the bank is asked, the
	// user must not be told to present the card again. The lights start over with the payment: 1
	// for the card, 2 here, 3 for capturing, 4 for completing.
	if (isAuthorizing)
		return {
			heading: formatMessage(messages.processingMessage),
			detail: formatMessage(messages.askingBank),
			picture: readerPicture({ lights: 2, sign: "waves", hasCard: true }),
		};
	switch (currentStep) {
		case Step.CONNECTING_READER:
			return {
				heading: formatMessage(messages.readerFoundMessage),
				detail:
					updateProgress === undefined
						? formatMessage(messages.connectingReaderMessage)
						: formatMessage(messages.updatingReaderMessage, {
								progress: convertRawToPercentage(updateProgress),
							}),
				picture: readerPicture({ lights: 2, sign: "waves" }),
			};
		case Step.COLLECTING_PAYMENT:
		case Step.CREATING_PAYMENT_INTENT:
			return {
				heading: formatMessage(messages.readerFoundMessage),
				detail: formatMessage(messages.settingUpPaymentMessage),
				picture: readerPicture({ lights: 3, sign: "waves" }),
			};
		case Step.WAITING_FOR_PAYMENT_CAPTURE:
			return {
				heading: formatMessage(messages.swipeTapInsertMessage),
				picture: readerPicture({ lights: 1, sign: "waves", hasCard: true }),
			};
		case Step.CAPTURING_PAYMENT_INTENT:
			return {
				heading: formatMessage(messages.removeCardMessage),
				picture: readerPicture({ lights: 3, sign: "tick" }),
			};
		case Step.COMPLETING_PAYMENT:
			return {
				heading: formatMessage(messages.processingMessage),
				picture: readerPicture({ lights: 4, sign: "tick" }),
			};
		case Step.PAYMENT_COMPLETE:
			return {
				heading: formatMessage(messages.approvedMessage),
				picture: readerPicture({ lights: 4, sign: "tick" }),
			};
		// Covers each step without a case above, so a new step shows the search for readers until
		// it gets its own.
		default:
			return {
				heading: formatMessage(messages.turnOnReaderMessage),
				detail: formatMessage(messages.discoveringReadersMessage),
				picture: readerPicture({ lights: 1, sign: "waves" }),
			};
	}
}

/** What the phone does now while it is the reader itself. */
export function describePhoneStep(
	{ currentStep, isAuthorizing }: ReaderStatus,
	formatMessage: FormatMessage,
): StepDescription {
	// Compares steps by their order, so a new step in the enum must be placed on the correct side
	// of CAPTURING_PAYMENT_INTENT.
	const isCardDone = currentStep >= Step.CAPTURING_PAYMENT_INTENT;
	const picture = phonePicture(isCardDone ? "tick" : "waves");
	// Checked before isAuthorizing, so that a flag that is still set can't hide the approval.
	if (currentStep === Step.PAYMENT_COMPLETE)
		return { heading: formatMessage(messages.approvedMessage), picture };
	if (isAuthorizing)
		return {
			heading: formatMessage(messages.processingMessage),
			detail: formatMessage(messages.askingBank),
			picture,
		};
	if (isCardDone) return { heading: formatMessage(messages.processingMessage), picture };
	if (currentStep === Step.WAITING_FOR_PAYMENT_CAPTURE)
		return {
			heading: formatMessage(messages.holdNearPhone),
			detail: formatMessage(messages.holdNearPhoneDetail),
			picture,
		};
	return { heading: formatMessage(messages.preparingPhone), picture };
}
