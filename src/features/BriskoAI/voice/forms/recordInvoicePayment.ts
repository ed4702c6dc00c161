import type { ApolloClient } from "@apollo/client";
import { type ChargeOutcome, collect } from "@/features/Payment/forScreens";
import {
	SelectablePaymentMethods as Methods,
	PayableWorkObjectTypes,
	type SelectablePaymentMethods,
} from "@/utils/payments";
import { withTimeout } from "@/utils/withTimeout";
import type { VoiceTelemetry } from "../voiceTelemetry";

/**
 * How each payment is recorded with a new invoice. Those that are undefined move money through the service itself:
 * recording them here would mark an unpaid invoice as paid.
 */
const RECORDED_PAYMENT_METHODS = {
	ACH_BANK_PAYMENT: Methods.OFFLINE_ACH_BANK_PAYMENT,
	BANK_TRANSFER: Methods.OFFLINE_BANK_TRANSFER,
	CASH: Methods.OFFLINE_CASH,
	CASH_APP: Methods.OFFLINE_CASH_APP,
	CHEQUE: Methods.OFFLINE_CHEQUE,
	CONSUMER_FINANCING: undefined,
	CREDIT_CARD: Methods.OFFLINE_CREDIT_CARD,
	EPAYMENT: undefined,
	E_TRANSFER: Methods.OFFLINE_E_TRANSFER,
	BRISKO_PAYMENTS: undefined,
	MONEY_ORDER: Methods.OFFLINE_MONEY_ORDER,
	OTHER: Methods.OFFLINE_OTHER,
	PAYPAL: Methods.OFFLINE_PAYPAL,
	VENMO: Methods.OFFLINE_VENMO,
	ZELLE: Methods.OFFLINE_ZELLE,
} as const satisfies Record<string, SelectablePaymentMethods | undefined>;
type PaymentType = keyof typeof RECORDED_PAYMENT_METHODS;
export const PAYMENT_TYPES = Object.keys(RECORDED_PAYMENT_METHODS) as PaymentType[];

/** What the client has paid, as the user has said it. */
interface DictatedPayment {
	paymentMethod: PaymentType | null;
	/** Null for the invoice's total. */
	paymentAmount: number | null;
}

interface CreatedInvoice {
	id: string;
	invoiceNumber: string;
	amounts: { total: number };
}

/** A time limit: after more silence, the assistant seems to have gone. */
const PAYMENT_TIMEOUT_MS = 20_000;

/** Records what the client has paid. Resolves with what the user must be told about it, if anything. */
export async function recordInvoicePayment(
	apiClient: ApolloClient,
	{ id, invoiceNumber, amounts }: CreatedInvoice,
	{ paymentMethod, paymentAmount }: DictatedPayment,
	telemetry: VoiceTelemetry,
): Promise<string | undefined> {
	if (!paymentMethod) return undefined;
	const method = RECORDED_PAYMENT_METHODS[paymentMethod];
	if (!method)
		return `Invoice #${invoiceNumber} is awaiting payment. This kind of payment is collected on the invoice itself, which is open now: nothing has been charged or recorded.`;
	const payment = {
		workObjectType: PayableWorkObjectTypes.INVOICE,
		workObjectId: id,
		amount: paymentAmount ?? amounts.total,
		method,
	};
	const details = paymentAmount === null ? "Full payment" : "Partial payment";
	const outcome = await withTimeout(
		collect(apiClient, payment, {
			request: { selectedPaymentType: method },
			offlineDetails: { details },
		}),
		PAYMENT_TIMEOUT_MS,
	).catch((): ChargeOutcome => ({ type: "unclear" }));
	if (outcome.type === "collected") return undefined;
	telemetry.recordError("Error building payment record: ", { outcome: outcome.type });
	if (outcome.type === "earlier")
		return `Invoice #${invoiceNumber} was created. It has a payment of ${outcome.payment.amount} from before, and nothing more was recorded now.`;
	if (outcome.type === "unclear")
		return `Invoice #${invoiceNumber} was created, but it isn't certain whether the payment was recorded. The user should look at the invoice before recording it again.`;
	const reason = outcome.message?.defaultMessage ?? "the service refused it";
	return `Invoice #${invoiceNumber} was created, but the payment was NOT recorded: ${reason}. The invoice is still open.`;
}
