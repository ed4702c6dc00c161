import {
	BriskoPaymentTransactionStatus,
	PaymentOrigin,
	PaymentRecordAdjustmentType,
	PaymentType,
} from "@/graphql/enums";
import { toCents } from "@/utils/format";
import { isOfflinePayment, SelectablePaymentMethods as Methods } from "../utils";
import type { Charge, ExistingPayment, UnconfirmedCharge } from "./types";

const offlinePaymentTypes: Partial<Record<Methods, PaymentType>> = {
	[Methods.OFFLINE_CASH]: PaymentType.CASH,
	[Methods.OFFLINE_CHECK]: PaymentType.CHEQUE,
	[Methods.OFFLINE_CHEQUE]: PaymentType.CHEQUE,
	[Methods.OFFLINE_CREDIT_CARD]: PaymentType.CREDIT_CARD,
	[Methods.OFFLINE_MONEY_ORDER]: PaymentType.MONEY_ORDER,
	[Methods.OFFLINE_BANK_TRANSFER]: PaymentType.BANK_TRANSFER,
	[Methods.OFFLINE_ACH_BANK_PAYMENT]: PaymentType.ACH_BANK_PAYMENT,
	[Methods.OFFLINE_E_TRANSFER]: PaymentType.E_TRANSFER,
	[Methods.OFFLINE_VENMO]: PaymentType.VENMO,
	[Methods.OFFLINE_ZELLE]: PaymentType.ZELLE,
	[Methods.OFFLINE_PAYPAL]: PaymentType.PAYPAL,
	[Methods.OFFLINE_CASH_APP]: PaymentType.CASH_APP,
};

function isPaidWithMethod(
	method: Methods,
	{ __typename, paymentType, paymentOrigin }: ExistingPayment,
) {
	const isMadeInApp = paymentType === PaymentType.BRISKO_PAYMENTS;
	if (isOfflinePayment(method)) {
		const expectedType = offlinePaymentTypes[method];
		if (expectedType) return paymentType === expectedType;
		// "Other" has no payment type of its own.
		const isTypeOfAnotherMethod = Object.values(offlinePaymentTypes).some(
			(type) => type === paymentType,
		);
		return !isTypeOfAnotherMethod && !isMadeInApp;
	}
	const isDebitMethod = method === Methods.BPAY_ACH_TRANSFER;
	const isDebit = __typename === "BriskoPaymentsACHPaymentRecord";
	const isReaderMethod = method === Methods.BPAY_READER || method === Methods.BPAY_TAP_TO_PAY;
	const isInPerson = paymentOrigin === PaymentOrigin.TERMINAL_ORIGIN;
	return isMadeInApp && isDebit === isDebitMethod && isInPerson === isReaderMethod;
}

/** False for refunds and failed payments. */
export const isSuccessfulPayment = (payment: ExistingPayment): boolean =>
	payment.adjustmentType !== PaymentRecordAdjustmentType.REFUND &&
	payment.briskoPaymentTransactionStatus !== BriskoPaymentTransactionStatus.FAILED;

const SECOND_MS = 1000;

/** Whether the stored date is the one that was sent. The service may drop its milliseconds. */
function isSameDate(sentDate: string | undefined, storedDate: string | undefined): boolean {
	if (!sentDate || !storedDate) return true;
	const sentTime = Date.parse(sentDate);
	const storedTime = Date.parse(storedDate);
	const sentTimeInSeconds = sentTime - (sentTime % SECOND_MS);
	return storedTime === sentTime || storedTime === sentTimeInSeconds;
}

/** Two users may each charge half of an invoice, so the amount alone doesn't tell their payments apart. */
function isFromCard(last4: string | undefined, payment: ExistingPayment): boolean {
	const lastDigits = "lastDigits" in payment ? payment.lastDigits : undefined;
	if (!last4 || !lastDigits) return true;
	return lastDigits.slice(-4) === last4.slice(-4);
}

/** Whether a payment is the one that an unconfirmed charge has made. */
export const isPaymentOfCharge = (charge: UnconfirmedCharge, payment: ExistingPayment): boolean =>
	!charge.paymentIds.includes(payment.id) &&
	isSuccessfulPayment(payment) &&
	toCents(payment.amount) === toCents(charge.amount) &&
	toCents(payment.tipAmount) === toCents(charge.tipAmount) &&
	isPaidWithMethod(charge.method, payment) &&
	isFromCard(charge.last4, payment) &&
	isSameDate(charge.entryDate, payment.entryDate);

/**
 * Whether a charge repeats another one, so that both share one outcome. If the balance on the screen has changed, it
 * includes the first payment, and the same amount is a new payment.
 */
export const isSameCharge = (earlierCharge: Charge, newCharge: Charge): boolean =>
	toCents(earlierCharge.amount) === toCents(newCharge.amount) &&
	toCents(earlierCharge.tipAmount) === toCents(newCharge.tipAmount) &&
	toCents(earlierCharge.balance) === toCents(newCharge.balance) &&
	earlierCharge.method === newCharge.method &&
	earlierCharge.card === newCharge.card;
