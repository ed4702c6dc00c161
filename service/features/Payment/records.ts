import { UserError } from "../../core/errors";
import { idOf } from "../../core/records";
import type { Context, Fields, Row } from "../../core/types";

const payable: Record<string, string> = { invoice: "Invoice", quote: "Quote" };

/** The invoice or quote that a payment is for. */
export const workObject = ({ attachedToType, attachedToId }: Fields, { db }: Context): Row =>
	db.need(payable[attachedToType] ?? "", attachedToId);

/** Nobody asks whether it was paid already: whoever pays twice sees it on the balance. */
export function pay(owner: Row, payment: Fields, { db, now }: Context): Row {
	const isQuote = owner.__typename === "Quote";
	if (!(payment.amount > 0)) throw new UserError("amount", "Amount must be specified");
	return db.create("PaymentRecord", {
		[isQuote ? "quoteId" : "invoiceId"]: owner.id,
		clientId: owner.clientId,
		adjustmentType: isQuote ? "DEPOSIT" : "PAYMENT",
		entryDate: now.toISOString(),
		...payment,
	});
}

export const amountsIn = ({ amount, tipAmount }: Fields) => ({
	amount: Number(amount),
	tipAmount: tipAmount == null ? null : Number(tipAmount),
});

const declines: Record<string, string> = {
	"0002": "Your card was declined.",
	"9995": "Your card has insufficient funds.",
	"0069": "Your card has expired.",
	"0341": "Your card was declined.",
};
/** What comes of a charge is told by the card's last digits. */
export const declineOf = (last4: string) => declines[last4];
/** The bank wants to be asked once more. */
export const needsConfirmation = (last4: string) => last4 === "3155";

/** The app's browser build writes into the id which card it was given. */
export function cardBehind(stripeId: string) {
	const [, , brand = "", last4 = "", month, year] = stripeId.split("_");
	return {
		brand: brand.replace(/(?<=[a-z])(?=[A-Z](?!ard))/g, " "),
		last4,
		expiryMonth: Number(month),
		expiryYear: 2000 + Number(year),
	};
}

const kinds: Record<string, string> = {
	BRISKO_PAYMENTS: "BriskoPaymentsCreditCard",
	CREDIT_CARD: "CreditCard",
	CHEQUE: "Check",
	BANK_TRANSFER: "BankTransfer",
	ACH_BANK_PAYMENT: "AchBankPayment",
	E_TRANSFER: "ETransfer",
	VENMO: "Venmo",
	PAYPAL: "Paypal",
	ZELLE: "Zelle",
	CASH_APP: "CashApp",
};
/** Cash and money orders are records without more to tell. */
export function kindOfRecord(paymentType: string | null): string {
	const isPlain = paymentType === "CASH" || paymentType === "MONEY_ORDER";
	return `${isPlain ? "" : (kinds[paymentType ?? ""] ?? "Other")}PaymentRecord`;
}

/** Receipts of cards and accounts go out by themselves, unless the business has switched that off. */
export function receiptSentWith(workObjectId: string, { db, now }: Context): Fields {
	const isOn = db.get(idOf("BriskoPaymentsSetting", "AUTO_SEND_EMAIL_RECEIPT"))?.enabled;
	const client = db.get(db.get(workObjectId)?.clientId);
	return isOn && client?.emails?.length ? { receiptSentAt: now.toISOString() } : {};
}
