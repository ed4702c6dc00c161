import type { Records } from "../../core/records";
import type { Context, Row } from "../../core/types";
import {
	amountsOf,
	costOf,
	lineItemsOf,
	roundToCents,
	sum,
	uncreditedDepositsOf,
} from "../LineItem/amounts";
import { invoicesOf } from "./dueWork";

/** What is left to deduct of the deposit that this invoice has billed. */
function remainingDepositOf(depositInvoice: Row, db: Records): number {
	const deductions = db
		.where("InvoiceLineItem", "depositInvoiceId", depositInvoice.id)
		.filter((line) => db.get(line.invoiceId));
	// A deduction has a negative price.
	return roundToCents((depositInvoice.depositToDeduct ?? 0) + sum(deductions.map(costOf)));
}

/** Deducts a deposit from an invoice. `depositInvoice` is the one that has billed it. */
function deductDeposit(invoice: Row, depositInvoice: Row, amount: number, db: Records): void {
	db.create("InvoiceLineItem", {
		name: "Deposit",
		description: `Billed with invoice #${depositInvoice.invoiceNumber}`,
		category: "SERVICE",
		quantity: 1,
		unitPrice: -amount,
		taxable: false,
		invoiceId: invoice.id,
		depositInvoiceId: depositInvoice.id,
	});
}

/**
 * Applies the quote's discount, and deducts deposits that were billed before. An invoice takes no more of them than it
 * comes to; the rest is left for the next one.
 */
export function applyDiscountAndDeposits(invoice: Row, job: Row, context: Context): void {
	const { db } = context;
	const otherInvoices = invoicesOf(job, context).filter((other) => other !== invoice);
	const deposits = otherInvoices
		.map((depositInvoice) => ({
			depositInvoice,
			remainingAmount: remainingDepositOf(depositInvoice, db),
		}))
		.filter(({ remainingAmount }) => remainingAmount > 0);
	const discount = db.get(job.quoteId)?.discount;
	const costOfWork = sum(lineItemsOf(db, invoice).map(costOf));
	if (discount?.type === "Percent" && deposits.length) {
		// The percentage applies to the work, not to what is left to pay after the deposits.
		const rate = roundToCents((costOfWork * discount.rate) / 100);
		db.update(invoice, { discount: { rate, type: "Unit" } });
	} else if (discount?.type === "Percent") {
		db.update(invoice, { discount });
	} else if (discount) {
		const earlierDiscounts = otherInvoices.map(
			(other) => amountsOf(db, other).legacyDiscountAmount,
		);
		const rate = Math.min(roundToCents(discount.rate - sum(earlierDiscounts)), costOfWork);
		if (rate > 0) db.update(invoice, { discount: { ...discount, rate } });
	}
	for (const { depositInvoice, remainingAmount } of deposits) {
		const amount = Math.min(remainingAmount, amountsOf(db, invoice).total);
		if (amount <= 0) break;
		deductDeposit(invoice, depositInvoice, amount, db);
	}
}

/** Credits what was paid on a job's quote to the job's first open invoice. Without one, it waits for the next. */
export function creditDeposits(job: Row, { db }: Pick<Context, "db">): void {
	const quote = db.get(job.quoteId);
	const openInvoice = invoicesOf(job, { db }).find(
		(invoice) => amountsOf(db, invoice).invoiceBalance > 0,
	);
	if (!quote || !openInvoice) return;
	for (const payment of uncreditedDepositsOf(db, quote))
		db.update(payment, { invoiceId: openInvoice.id });
}
