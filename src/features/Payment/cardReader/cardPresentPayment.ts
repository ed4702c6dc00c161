import type { PaymentIntent } from "../charging/heldMoney";
import type { PaymentReaderState } from "./paymentReaderState";

export type CompletedPayment = Required<
	Pick<PaymentReaderState, "balanceAdjustmentId" | "paidAmount">
> &
	Pick<PaymentReaderState, "paidTipAmount">;

/**
 * What the reader will charge. If an earlier charge turns out to be made, its payment instead, and nothing is charged.
 */
type IntentOrPayment =
	PaymentIntent | CompletedPayment | Required<Pick<PaymentReaderState, "earlierPayment">>;

/** Why there is no payment. The message can be shown to the user. */
export class PaymentRefusal extends Error {
	override name = "PaymentRefusal";
	constructor(
		message: string,
		readonly details: Pick<PaymentReaderState, "isUnclear" | "isSettled" | "errorReason"> = {},
	) {
		super(message);
	}
}

export interface CardPresentPayment {
	/** Asks the service for the intent that the reader will charge. */
	createPaymentIntent: () => Promise<IntentOrPayment>;
	/** Captures the money that the reader holds, and returns the payment's record. */
	capturePaymentIntent: () => Promise<CompletedPayment>;
	/** The card has been read: money may be held from now on. */
	storeCardRead: () => void;
	/**
	 * The reader has ended without a payment, so nothing will be captured. The hold is released at once, or after a
	 * while if the user may try again.
	 */
	cancelPaymentIntent: (options: { mayTryAgain: boolean }) => void;
}
