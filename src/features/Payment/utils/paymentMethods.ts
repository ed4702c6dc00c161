import type { IntlShape, MessageDescriptor } from "react-intl";
import {
	type AddedCard,
	type BankAccountPaymentMethod,
	type BriskoPaymentsPaymentMethod,
	type CardDetails,
	type CreditCardPaymentMethod,
	SelectablePaymentMethods as Methods,
	type SelectablePaymentMethods,
} from "@/utils/payments";
import { messages } from "./messages";

type FormatMessage = IntlShape["formatMessage"];
type Maybe<Value> = Value | null | undefined;

const offlineMethods: string[] = Object.entries(Methods)
	.filter(([key]) => key.startsWith("OFFLINE_"))
	.map(([, method]) => method);

/** Methods outside the system, whose payments are only recorded here. */
export const isOfflinePayment = (method: Maybe<string>): boolean =>
	offlineMethods.includes(method ?? "");

export const isCardReaderPayment = (method: Maybe<string>): boolean =>
	method === Methods.BPAY_READER;

type TypedRecord = { __typename?: string };

export const isCreditCardPaymentMethod = (record: TypedRecord): record is CreditCardPaymentMethod =>
	record.__typename === "CreditCardPaymentMethod";

export const isBankAccountPaymentMethod = (
	record: TypedRecord,
): record is BankAccountPaymentMethod => record.__typename === "BankAccountPaymentMethod";

export const isAddedCard = (record: object): record is AddedCard => "stripeId" in record;

/** Sorts the client's default method first. */
export const sortDefaultFirst = <Method extends { defaultMethod?: boolean }>(
	methods: readonly Method[],
): Method[] => [
	...methods.filter(({ defaultMethod }) => defaultMethod),
	...methods.filter(({ defaultMethod }) => !defaultMethod),
];

const pickCardDetails = (card: CardDetails): CardDetails => ({
	brand: card.brand,
	defaultMethod: card.defaultMethod,
	expired: card.expired,
	expiringSoon: card.expiringSoon,
	expiryMonth: card.expiryMonth,
	expiryYear: card.expiryYear,
	fingerprint: card.fingerprint,
	last4: card.last4,
	uuid: card.uuid,
});

export const convertToCreditCardPaymentMethod = (card: CardDetails): CreditCardPaymentMethod => ({
	__typename: "CreditCardPaymentMethod",
	...pickCardDetails(card),
});

export const convertToBriskoPaymentsPaymentMethod = (
	card: Maybe<CardDetails>,
): BriskoPaymentsPaymentMethod | undefined =>
	card ? { __typename: "BriskoPaymentsPaymentMethod", ...pickCardDetails(card) } : undefined;

const methodTitles: Partial<Record<Methods, MessageDescriptor>> = {
	[Methods.BPAY_READER]: messages.cardReaderTitle,
	[Methods.OFFLINE_CASH]: messages.cashOfflinePaymentTitle,
	[Methods.OFFLINE_CHECK]: messages.checkOfflinePaymentTitle,
	[Methods.OFFLINE_CHEQUE]: messages.chequeOfflinePaymentTitle,
	[Methods.OFFLINE_CREDIT_CARD]: messages.creditCardOfflinePaymentTitle,
	[Methods.OFFLINE_BANK_TRANSFER]: messages.bankTransferOfflinePaymentTitle,
	[Methods.OFFLINE_MONEY_ORDER]: messages.moneyOrderOfflinePaymentTitle,
	[Methods.OFFLINE_ACH_BANK_PAYMENT]: messages.achBankPaymentOfflinePaymentTitle,
	[Methods.OFFLINE_E_TRANSFER]: messages.eTransferOfflinePaymentTitle,
	[Methods.OFFLINE_VENMO]: messages.venmoOfflinePaymentTitle,
	[Methods.OFFLINE_PAYPAL]: messages.paypalOfflinePaymentTitle,
	[Methods.OFFLINE_ZELLE]: messages.zelleOfflinePaymentTitle,
	[Methods.OFFLINE_CASH_APP]: messages.cashAppOfflinePaymentTitle,
	[Methods.OFFLINE_OTHER]: messages.otherOfflinePaymentTitle,
};

/** A method's title. A saved card has none, since its own details are shown. */
export const determineMessage = (
	formatMessage: FormatMessage,
	method: Maybe<SelectablePaymentMethods>,
): string => formatMessage((method && methodTitles[method]) ?? messages.paymentMethodSelectTitle);

const chequeCountries = ["CA", "IE", "GB", "AU"];

/** The method for checks, which some countries spell "cheque". */
export const getCheckPaymentMethodName = (countryCode: Maybe<string>) =>
	chequeCountries.includes(countryCode ?? "") ? Methods.OFFLINE_CHEQUE : Methods.OFFLINE_CHECK;
