import type { Records } from "../../core/records";
import type { Fields, Row } from "../../core/types";

/** To the cent nearest to what the number holds, a tie away from zero. */
export const cents = (amount: number) => Number(amount.toFixed(2)) + 0;
export const sum = (amounts: number[]) => cents(amounts.reduce((all, one) => all + one, 0));

/** As people read it. */
export const money = (amount: number) =>
	amount.toLocaleString("en-US", { style: "currency", currency: "USD" });

/** An instalment bills a share of the line. */
export const costOf = (item: Row) =>
	cents((item.quantity ?? 1) * (item.unitPrice ?? 0) * (item.share ?? 1));

const kinds: Record<string, string> = {
	Request: "requestId",
	Quote: "quoteId",
	Job: "jobId",
	Invoice: "invoiceId",
};
export const lineItemsOf = (db: Records, owner: Row) =>
	db.where(`${owner.__typename}LineItem`, kinds[owner.__typename] ?? "", owner.id);

/** A share of an amount, or the fixed sum. */
const part = (of: number, modifier?: { rate: number; type: string } | null) =>
	modifier ? cents(modifier.type === "Percent" ? (of * modifier.rate) / 100 : modifier.rate) : 0;

/** Money that never came, or was taken back by the bank. */
const lost = ["FAILED", "DISPUTED"];

/** What came in with these payments, refunds taken off. */
export const paidIn = (payments: readonly Row[]) =>
	sum(
		payments
			.filter((payment) => !lost.includes(payment.briskoPaymentTransactionStatus))
			.map((payment) => (payment.adjustmentType === "REFUND" ? -payment.amount : payment.amount)),
	);

const paymentsOf = (db: Records, owner: Row) =>
	db.where("PaymentRecord", kinds[owner.__typename] ?? "", owner.id);

/** What the client has paid ahead, and no invoice has credited yet. */
export const unbilledOf = (db: Records, quote: Row) =>
	paymentsOf(db, quote).filter(({ invoiceId }) => !invoiceId);

/** Of the optional items of a quote the recommended ones are ticked, until the client chooses otherwise. */
export const isTicked = ({ optional, recommended }: Fields): boolean => !optional || recommended;

/** The amounts of a quote or an invoice. */
export function amountsOf(db: Records, owner: Row) {
	const items = lineItemsOf(db, owner).filter((item) => !item.textOnly && isTicked(item));
	// What was billed before takes from the total, not from the work that a discount is given on.
	const work = items.filter((item) => !item.depositInvoiceId);
	const untaxed = sum(work.filter((item) => !item.taxable).map(costOf));
	const taxed = sum(work.filter((item) => item.taxable).map(costOf));
	const subtotal = sum(items.map(costOf));
	const legacyDiscountAmount = part(sum(work.map(costOf)), owner.discount);
	const discountAmount = cents(legacyDiscountAmount + (owner.referralCredit ?? 0));
	// What is deducted comes off the untaxed items first. Returned goods give their tax back in full.
	const offTaxed = untaxed > 0 ? Math.max(0, discountAmount - untaxed) : discountAmount;
	// Not rounded: the tax is taken of just what the two leave.
	const taxedRest = taxed > 0 ? Math.max(0, taxed - offTaxed) : taxed;
	const rate = db.get(owner.taxRateId)?.tax ?? 0;
	// In this order: the last digit that a double holds decides a tie.
	const taxAmount = cents(cents(taxedRest * (rate / 100)) + (owner.taxRounding ?? 0));
	const total = cents(subtotal - discountAmount + taxAmount);
	const paymentsTotal = paidIn(paymentsOf(db, owner));
	const depositAmount = Math.max(0, Math.min(total, part(total, owner.deposit)));
	return {
		subtotal,
		discountAmount,
		legacyDiscountAmount,
		taxAmount,
		total,
		paymentsTotal,
		depositAmount,
		outstandingDepositAmount: cents(Math.max(0, depositAmount - paymentsTotal)),
		invoiceBalance: cents(total - paymentsTotal),
	};
}

export const taxDetailsOf = (db: Records, owner: Row) => {
	const totalTaxRate = db.get(owner.taxRateId);
	return totalTaxRate && { totalTaxRate, totalTaxAmount: amountsOf(db, owner).taxAmount };
};
