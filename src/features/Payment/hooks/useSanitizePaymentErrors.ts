import { useCallback } from "react";
import { useIntl } from "react-intl";
import { commonMessages } from "@/intl";
import { recordError } from "@/utils/logging";
import { ACCEPTABLE_PAYMENT_INTENT_ERRORS } from "../charging/acceptableErrors";

/** Only used to report errors. */
export class PaymentProcessingError extends Error {
	override name = "PaymentProcessingError";
	constructor(
		message: string,
		readonly paymentError: unknown,
	) {
		super(message);
	}
}

export function extractPaymentErrorMessage(failure: unknown): string {
	const { message } = (failure ?? {}) as { message?: unknown };
	return typeof message === "string" ? message : "Unknown payment processing error";
}

/** Turns an error into a text for the user: known messages stay as they are, all others get a general text. */
export function useSanitizePaymentErrors() {
	const { formatMessage } = useIntl();
	const getSanitizedPaymentErrorMessage = useCallback(
		(failure: unknown, message = extractPaymentErrorMessage(failure)): string => {
			if (ACCEPTABLE_PAYMENT_INTENT_ERRORS.includes(message)) return message;
			recordError(new PaymentProcessingError(message, failure));
			return message.includes("transaction limit")
				? message
				: formatMessage(commonMessages.defaultError);
		},
		[formatMessage],
	);
	return { getSanitizedPaymentErrorMessage };
}
