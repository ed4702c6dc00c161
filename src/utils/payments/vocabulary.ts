/** The service's names for the records that can be paid. */
export const PayableWorkObjectTypes = { INVOICE: "invoice", QUOTE: "quote" } as const;
export type PayableWorkObjectTypes =
	(typeof PayableWorkObjectTypes)[keyof typeof PayableWorkObjectTypes];

/** The payment methods that a user can choose. */
export const SelectablePaymentMethods = {
	BPAY_CARD: "card",
	BPAY_READER: "reader",
	BPAY_TAP_TO_PAY: "tap_to_pay",
	BPAY_ACH_TRANSFER: "ach_bank_transfer",
	BPAY_CARD_AND_ACH_TRANSER: "card_and_ach_bank_transfer",
	OFFLINE_CASH: "cash",
	OFFLINE_CHECK: "check",
	OFFLINE_CHEQUE: "cheque",
	OFFLINE_CREDIT_CARD: "creditcard",
	OFFLINE_MONEY_ORDER: "moneyorder",
	OFFLINE_BANK_TRANSFER: "banktransfer",
	OFFLINE_ACH_BANK_PAYMENT: "achbankpayment",
	OFFLINE_E_TRANSFER: "etransfer",
	OFFLINE_VENMO: "venmo",
	OFFLINE_ZELLE: "zelle",
	OFFLINE_PAYPAL: "paypal",
	OFFLINE_CASH_APP: "cashapp",
	OFFLINE_OTHER: "other",
} as const;
export type SelectablePaymentMethods =
	(typeof SelectablePaymentMethods)[keyof typeof SelectablePaymentMethods];

/** The names of card brands in the service's card records. */
export const CreditCardBrands = {
	AMEX: "American Express",
	DINERS: "Diners Club",
	DISCOVER: "Discover",
	JCB: "JCB",
	MASTERCARD: "MasterCard",
	VISA: "Visa",
	OTHER: "other",
} as const;

interface CardDetails {
	brand: string;
	defaultMethod: boolean;
	expired: boolean;
	expiringSoon: boolean;
	expiryMonth: number;
	expiryYear: number;
	/** Identifies the card in lists and selections. */
	fingerprint: string;
	last4: string;
	/** The id by which the service charges the card. */
	uuid: string;
}
/** A client's card that is kept on file. */
export interface CreditCardPaymentMethod extends CardDetails {
	__typename: "CreditCardPaymentMethod";
}
export interface BriskoPaymentsPaymentMethod extends CardDetails {
	__typename: "BriskoPaymentsPaymentMethod";
}
export interface BankAccountPaymentMethod {
	__typename: "BankAccountPaymentMethod";
	uuid: string;
	last4: string;
	bankName: string;
	defaultMethod: boolean;
}
/** A card that was entered for the current payment. */
export interface AddedCard {
	paymentMethod: CreditCardPaymentMethod;
	/** The card processor's id of the card. */
	stripeId: string;
	keepCardOnFile: boolean;
}
export type { CardDetails };
