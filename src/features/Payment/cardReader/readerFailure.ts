import type { ReaderEvent } from "@/platform/cardReader";
import type { PaymentReaderState } from "./paymentReaderState";

/** After these errors a retry continues with the same payment intent, which may hold money already. */
const ERRORS_THAT_KEEP_INTENT: readonly (string | undefined)[] = [
	"CARD_READ_TIMED_OUT",
	"DECLINED_BY_READER",
	"DECLINED_BY_STRIPE_API",
	"REQUEST_TIMED_OUT",
	"STRIPE_API_CONNECTION_ERROR",
];

export type FailureState = Pick<
	PaymentReaderState,
	"errorMessage" | "errorText" | "errorCode" | "errorReason" | "isUnclear" | "isSettled"
>;

/** Replaces the whole state of an earlier failure. */
export const noFailure: FailureState = {
	errorMessage: undefined,
	errorText: undefined,
	errorCode: undefined,
	errorReason: undefined,
	isUnclear: undefined,
	isSettled: undefined,
};

type ReaderError = Extract<ReaderEvent["detail"], { action: "onCollectPaymentError" }>["extra"];

export const toFailureState = ({ reason, ...error }: ReaderError): FailureState => ({
	...error,
	errorReason: reason,
});

/** Whether a retry needs the payment intent, and the money that it may hold. */
export const keepsIntent = ({ isUnclear, errorReason }: FailureState): boolean =>
	isUnclear === true || ERRORS_THAT_KEEP_INTENT.includes(errorReason);
