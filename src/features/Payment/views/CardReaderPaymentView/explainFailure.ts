import type { IntlShape, MessageDescriptor } from "react-intl";
import { isPaymentError, type PaymentReaderState } from "../../cardReader/paymentReaderState";
import { messages } from "./messages";

/** By the reader's own word for what went wrong while it had the card. */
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

/** Why there is no payment: only a refused card was declined. */
export function explainFailure(
	{ currentStep, errorText, errorReason = "", isPaymentMethodTapToPay }: PaymentReaderState,
	formatMessage: IntlShape["formatMessage"],
): string {
	if (errorText) return errorText;
	// Androids take no card then, though they say beforehand that they can.
	if (errorReason === "TAP_TO_PAY_INSECURE_ENVIRONMENT") return formatMessage(messages.phoneIsOpen);
	const reason = isPaymentError(currentStep) && reasons[errorReason];
	if (reason) return formatMessage(reason);
	return formatMessage(
		isPaymentMethodTapToPay ? messages.phoneErrorMessage : messages.terminalErrorMessage,
	);
}
