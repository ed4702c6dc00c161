import { UserError } from "../../core/errors";
import type { Context, Fields, Row } from "../../core/types";

const kinds: Record<string, string> = { invoice: "Invoice", quote: "Quote" };

/** The invoice or quote that a payment is for. */
export const workObject = ({ attachedToType, attachedToId }: Fields, { db }: Context): Row =>
	db.need(kinds[attachedToType] ?? "", attachedToId);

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
