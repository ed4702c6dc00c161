import type { MessageDescriptor } from "react-intl";
import { DevicePlatform, PaymentOrigin, PaymentType, TerminalReader } from "@/graphql/enums";
import { messages } from "./messages";

type Maybe<Value> = Value | null | undefined;

const typeLabels: Partial<Record<PaymentType, MessageDescriptor>> = {
	[PaymentType.BRISKO_PAYMENTS]: messages.briskoPayment,
	[PaymentType.CASH]: messages.cash,
	[PaymentType.BANK_TRANSFER]: messages.bankTransfer,
	[PaymentType.MONEY_ORDER]: messages.moneyOrder,
	[PaymentType.EPAYMENT]: messages.ePayment,
	[PaymentType.CREDIT_CARD]: messages.creditCard,
	[PaymentType.ACH_BANK_PAYMENT]: messages.achBankPayment,
	[PaymentType.E_TRANSFER]: messages.eTransfer,
	[PaymentType.VENMO]: messages.venmo,
	[PaymentType.PAYPAL]: messages.paypal,
	[PaymentType.ZELLE]: messages.zelle,
	[PaymentType.CASH_APP]: messages.cashApp,
	[PaymentType.CONSUMER_FINANCING]: messages.consumerFinancing,
};

/** The means of payment. */
export function getPaymentType(type: Maybe<PaymentType>, useChequeWording: boolean) {
	if (type === PaymentType.CHEQUE) return useChequeWording ? messages.cheque : messages.check;
	return (type && typeLabels[type]) || messages.other;
}

const originLabels: Partial<Record<PaymentOrigin, MessageDescriptor>> = {
	[PaymentOrigin.CLIENT_ONLINE_ORIGIN]: messages.clientOnlineOrigin,
	[PaymentOrigin.EWALLET_ORIGIN]: messages.clientOnlineOrigin,
	[PaymentOrigin.EMPLOYEE_ONLINE_ORIGIN]: messages.employeeOnlineOrigin,
	[PaymentOrigin.SYSTEM_GENERATED]: messages.systemGeneratedOrigin,
	[PaymentOrigin.API_ORIGIN]: messages.apiOrigin,
	[PaymentOrigin.MOBILE_ORIGIN]: messages.mobileOrigin,
	[PaymentOrigin.SWIPE_ORIGIN]: messages.swipeOrigin,
};
const tapToPayLabels: Record<DevicePlatform, MessageDescriptor> = {
	[DevicePlatform.IOS]: messages.tapToPayTerminaliOSOrigin,
	[DevicePlatform.ANDROID]: messages.tapToPayTerminalAndroidOrigin,
};

/** How a payment came in. */
export function getPaidThrough(
	origin: Maybe<PaymentOrigin>,
	terminalReaderType: Maybe<string>,
	devicePlatform: Maybe<DevicePlatform>,
): MessageDescriptor {
	if (origin !== PaymentOrigin.TERMINAL_ORIGIN)
		return (origin && originLabels[origin]) || messages.unknownOrigin;
	if (terminalReaderType !== TerminalReader.TAP_TO_PAY) return messages.cardReaderTerminalOrigin;
	return (devicePlatform && tapToPayLabels[devicePlatform]) || messages.tapToPayTerminalOrigin;
}

/** Not translated. */
export function formatAppliedTo(invoiceNumber: Maybe<string>, quoteNumber: Maybe<string>): string {
	const lines: string[] = [];
	if (invoiceNumber) lines.push(`Invoice #${invoiceNumber}`);
	if (quoteNumber) lines.push(`Quote #${quoteNumber}`);
	return lines.join("\n");
}

interface CardAddress {
	address1?: string | null;
	address2?: string | null;
	city?: string | null;
	state?: string | null;
	zip?: string | null;
}

/** A card's billing address, in up to two lines. */
export function formattedAddress(address: Maybe<CardAddress>): string {
	const { address1, address2, city, state, zip } = address ?? {};
	const streetLine = [address1, address2].filter(Boolean).join(" ");
	const cityLine = [city, state, zip].filter(Boolean).join(", ");
	return [streetLine, cityLine].filter(Boolean).join("\n");
}
