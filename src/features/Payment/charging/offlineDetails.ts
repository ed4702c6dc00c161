import { serviceNow } from "@/utils/network";
import { SelectablePaymentMethods as Methods } from "../utils";
import type { OfflinePaymentDetailsInput } from "./documents.generated";

/** What the user enters about a payment made outside the system. */
export interface OfflinePaymentDetails {
	/** Any date that can be parsed. Without one, the payment is dated now. */
	transactionDate?: string;
	details?: string;
	checkNumber?: string;
	ccTransactionNumber?: string;
	bankTransferConfirmationNumber?: string;
	achBankPaymentConfirmationNumber?: string;
	eTransferConfirmationNumber?: string;
	venmoConfirmationNumber?: string;
	paypalConfirmationNumber?: string;
	zelleConfirmationNumber?: string;
	cashAppConfirmationNumber?: string;
	otherConfirmationNumber?: string;
}

/**
 * The date that a payment is recorded under: now, or the chosen day with the current seconds. They tell it apart from
 * another user's payment of the same amount.
 */
export function getEntryDate({ transactionDate }: OfflinePaymentDetails): string {
	const now = serviceNow();
	const at = transactionDate ? new Date(transactionDate) : now;
	at.setUTCSeconds(now.getUTCSeconds(), now.getUTCMilliseconds());
	return at.toISOString();
}

type NumberField = Exclude<keyof OfflinePaymentDetails, "transactionDate" | "details">;

/** For each method: the service's input field, the form's field for the number, and the service's name for it. */
const kinds: Partial<
	Record<Methods, [record: keyof OfflinePaymentDetailsInput, field?: NumberField, name?: string]>
> = {
	[Methods.OFFLINE_CASH]: ["cashPaymentDetails"],
	[Methods.OFFLINE_CHECK]: ["checkPaymentDetails", "checkNumber", "checkNumber"],
	[Methods.OFFLINE_CHEQUE]: ["checkPaymentDetails", "checkNumber", "checkNumber"],
	[Methods.OFFLINE_CREDIT_CARD]: [
		"creditCardPaymentDetails",
		"ccTransactionNumber",
		"ccTransactionNumber",
	],
	[Methods.OFFLINE_MONEY_ORDER]: ["moneyOrderPaymentDetails"],
	[Methods.OFFLINE_BANK_TRANSFER]: ["bankTransferPaymentDetails", "bankTransferConfirmationNumber"],
	[Methods.OFFLINE_ACH_BANK_PAYMENT]: [
		"achBankPaymentPaymentDetails",
		"achBankPaymentConfirmationNumber",
	],
	[Methods.OFFLINE_E_TRANSFER]: ["eTransferPaymentDetails", "eTransferConfirmationNumber"],
	[Methods.OFFLINE_VENMO]: ["venmoPaymentDetails", "venmoConfirmationNumber"],
	[Methods.OFFLINE_PAYPAL]: ["paypalPaymentDetails", "paypalConfirmationNumber"],
	[Methods.OFFLINE_ZELLE]: ["zellePaymentDetails", "zelleConfirmationNumber"],
	[Methods.OFFLINE_CASH_APP]: ["cashAppPaymentDetails", "cashAppConfirmationNumber"],
	[Methods.OFFLINE_OTHER]: ["otherPaymentDetails", "otherConfirmationNumber"],
};

/** The field for the number of a payment with this method; cash has none. */
export const getNumberField = (method: Methods | undefined): NumberField | undefined =>
	method && kinds[method]?.[1];

export function toPaymentDetails(
	method: Methods,
	written: OfflinePaymentDetails,
): OfflinePaymentDetailsInput {
	const [record, field, name = "confirmationNumber"] = kinds[method] ?? [];
	if (!record) return {};
	const number = field && written[field];
	const { details } = written;
	return { [record]: { ...(details && { details }), ...(number && { [name]: number }) } };
}
