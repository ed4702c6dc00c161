import type { IntlShape, MessageDescriptor } from "react-intl";
import { isPaymentError, type PaymentReaderState } from "../../cardReader/paymentReaderState";
import { messages } from "./messages";

/** Texts for the reader's error codes while it had the card. */
const reasons: Record<string, MessageDescriptor> = {
	CARD_INSERT_NOT_READ: messages.cardNotRead,
	CARD_READ_TIMED_OUT: messages.cardNotRead,
	CARD_REMOVED: messages.cardNotRead,
	CARD_SWIPE_NOT_READ: messages.cardNotRead,
	DECLINED_BY_READER: messages.paymentErrorMessage,
	DECLINED_BY_STRIPE_API: messages.paymentErrorMessage,
	REQUEST_TIMED_OUT: messages.bankNotReached,
	STRIPE_API_CONNECTION_ERROR: messages.bankNotReached,
};

/** The title of a failure. Only a refused card is called declined. */
export function explainFailure(
	{ currentStep, errorText, errorReason = "", isPaymentMethodTapToPay }: PaymentReaderState,
	formatMessage: IntlShape["formatMessage"],
): string {
	if (errorText) return errorText;
	// Some Android phones report support for card payments, but then refuse with this error.
	if (errorReason === "TAP_TO_PAY_INSECURE_ENVIRONMENT") return formatMessage(messages.phoneIsOpen);
	const reason = isPaymentError(currentStep) && reasons[errorReason];
	if (reason) return formatMessage(reason);
	return formatMessage(
		isPaymentMethodTapToPay ? messages.phoneErrorMessage : messages.terminalErrorMessage,
	);
}
