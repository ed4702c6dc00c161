import type { IntlShape, MessageDescriptor } from "react-intl";
import { isPaymentError, type PaymentReaderState } from "../../cardReader/paymentReaderState";
import { messages as chargeMessages } from "../../charging/messages";
import { messages } from "./messages";

/** Texts for the reader's errors at any step. */
const errorTexts: Record<string, MessageDescriptor> = {
	CARD_LEFT_IN_READER: messages.cardLeftInReader,
	CONNECTION_TOKEN_PROVIDER_ERROR: chargeMessages.notSent,
	STRIPE_API_CONNECTION_ERROR: chargeMessages.notSent,
	// Some Android phones report support for card payments, but then refuse with this error.
	TAP_TO_PAY_INSECURE_ENVIRONMENT: messages.phoneIsOpen,
	TAP_TO_PAY_READER_REQUEST_INTERRUPTED: messages.interrupted,
};
/** Texts that replace them while the reader had the card. */
const cardErrorTexts: Record<string, MessageDescriptor> = {
	CARD_INSERT_NOT_READ: messages.cardNotRead,
	CARD_READ_TIMED_OUT: messages.cardNotRead,
	CARD_REMOVED: messages.cardNotRead,
	CARD_SWIPE_NOT_READ: messages.cardNotRead,
	DECLINED_BY_READER: messages.paymentErrorMessage,
	DECLINED_BY_STRIPE_API: messages.paymentErrorMessage,
	REQUEST_TIMED_OUT: messages.bankNotReached,
	STRIPE_API_CONNECTION_ERROR: messages.bankNotReached,
};

/** iPhones refuse to take a card during a call, with a code that stands for other errors, too. */
const DURING_CALL_CODE = 2930;

/** The title of a failure. Only a refused card is called declined. */
export function getFailureText(
	{
		currentStep,
		errorText,
		errorCode,
		errorReason = "",
		isPaymentMethodTapToPay,
	}: PaymentReaderState,
	formatMessage: IntlShape["formatMessage"],
): string {
	if (errorText) return errorText;
	if (errorCode === DURING_CALL_CODE) return formatMessage(messages.duringCall);
	const cardErrorText = isPaymentError(currentStep) ? cardErrorTexts[errorReason] : undefined;
	const message = cardErrorText ?? errorTexts[errorReason];
	if (message) return formatMessage(message);
	return formatMessage(
		isPaymentMethodTapToPay ? messages.phoneErrorMessage : messages.terminalErrorMessage,
	);
}
