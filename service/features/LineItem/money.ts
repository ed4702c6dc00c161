import type { Records } from "../../core/records";
import type { Row } from "../../core/types";

const cents = (amount: number) => Math.round((amount + Number.EPSILON) * 100) / 100;
const sum = (amounts: number[]) => cents(amounts.reduce((all, one) => all + one, 0));

export const costOf = (item: Row) => cents((item.quantity ?? 1) * (item.unitPrice ?? 0));

const kinds: Record<string, string> = {
	Request: "requestId",
	Quote: "quoteId",
	Job: "jobId",
	Invoice: "invoiceId",
};
export const lineItemsOf = (db: Records, owner: Row) =>
	db.where(`${owner.__typename}LineItem`, kinds[owner.__typename] ?? "", owner.id);

/** A share of an amount, or the fixed sum, never more than there is. */
const part = (of: number, modifier?: { rate: number; type: string } | null) =>
	modifier
		? Math.min(of, cents(modifier.type === "PERCENT" ? (of * modifier.rate) / 100 : modifier.rate))
		: 0;

/** What the client has paid of it, refunds taken off. */
export const paidOf = (db: Records, owner: Row) =>
	sum(
		db
			.where("PaymentRecord", kinds[owner.__typename] ?? "", owner.id)
			.filter((payment) => payment.briskoPaymentTransactionStatus !== "FAILED")
			.map((payment) => (payment.adjustmentType === "REFUND" ? -payment.amount : payment.amount)),
	);

/** The amounts of a quote or an invoice; the client chooses the optional items of a quote. */
export function amountsOf(db: Records, owner: Row) {
	const items = lineItemsOf(db, owner).filter((item) => !item.optional && !item.textOnly);
	const subtotal = sum(items.map(costOf));
	const taxable = sum(items.filter((item) => item.taxable).map(costOf));
	const legacyDiscountAmount = part(subtotal, owner.discount);
	const discountAmount = cents(legacyDiscountAmount + (owner.referralCredit ?? 0));
	const share = subtotal ? 1 - discountAmount / subtotal : 1;
	const rate = db.get(owner.taxRateId)?.tax ?? 0;
	const taxAmount = cents((taxable * share * rate) / 100);
	const total = cents(subtotal - discountAmount + taxAmount);
	const paymentsTotal = paidOf(db, owner);
	const depositAmount = part(total, owner.deposit);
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
