import type { Records } from "../../core/records";
import type { Context, Row } from "../../core/types";
import { agreedAmountsOf } from "../Job/billingTerms";
import { invoiceCreateFromJob } from "../Job/createInvoice";
import { createDraftInvoice } from "../Job/draftInvoice";
import { instalmentsOf } from "../Job/instalments";
import { amountsOf, lineItemsOf, sumOfPayments, uncreditedDepositsOf } from "../LineItem/amounts";

/**
 * Adapts instalments in percent to a job whose total isn't its quote's. A deposit that is paid stays; the others share
 * the rest.
 */
function adaptToTotal(instalments: readonly Row[], job: Row, quote: Row, db: Records) {
	const { total } = agreedAmountsOf(job, { db });
	const isDepositPaid = sumOfPayments(uncreditedDepositsOf(db, quote)) !== 0;
	const paidDeposit = isDepositPaid ? instalments.find(({ isDeposit }) => isDeposit) : undefined;
	const remainingTotal = total - (paidDeposit?.amount ?? 0);
	if (total === amountsOf(db, quote).total || remainingTotal <= 0) return instalments;
	if (!paidDeposit)
		return instalments.map((instalment) => ({
			...instalment,
			amount: remainingTotal * instalment.ratio,
		}));
	return instalments.map((instalment) => {
		const amount =
			instalment === paidDeposit
				? instalment.amount
				: (remainingTotal * instalment.ratio) / (1 - paidDeposit.ratio);
		return { ...instalment, amount, ratio: amount / total };
	});
}

/** Copies the quote's payment schedule to the job. */
export function copyPaymentSchedule(job: Row, quote: Row, db: Records): void {
	const quoteSchedule = db.get(quote.progressInvoicingScheduleId);
	if (!quoteSchedule) return;
	const { mode } = quoteSchedule;
	const quotedInstalments = instalmentsOf(quote, db);
	const instalments =
		mode === "percent" ? adaptToTotal(quotedInstalments, job, quote, db) : quotedInstalments;
	const { id: progressInvoicingScheduleId } = db.create("ProgressInvoicingSchedule", { mode });
	for (const { id: _, __typename, ...instalment } of instalments)
		db.create("ScheduledInvoice", { ...instalment, progressInvoicingScheduleId });
	db.update(job, { progressInvoicingScheduleId });
}

/** Creates an invoice for a paid deposit. Later invoices of the job deduct it. */
function createDepositInvoice(job: Row, paidAmount: number, context: Context): Row {
	const invoice = createDraftInvoice(job, context, {
		subject: "Deposit",
		depositToDeduct: paidAmount,
	});
	context.db.create("InvoiceLineItem", {
		name: "Deposit",
		category: "SERVICE",
		quantity: 1,
		unitPrice: paidAmount,
		taxable: false,
		invoiceId: invoice.id,
	});
	return invoice;
}

/** Bills the deposit that the client has paid on the quote, as the job's first instalment or by itself. */
export function billDeposit(job: Row, quote: Row, context: Context): void {
	const { db } = context;
	// An earlier job of this quote may have been billed for the deposit.
	const payments = uncreditedDepositsOf(db, quote);
	const paidAmount = sumOfPayments(payments);
	// A job without line items can't be billed yet.
	if (!paidAmount || !lineItemsOf(db, job).length) return;
	const depositInstalment = instalmentsOf(job, db).find(({ isDeposit }) => isDeposit);
	const invoice = depositInstalment
		? invoiceCreateFromJob({ jobId: job.id, scheduledInvoiceId: depositInstalment.id }, context)
				.invoice
		: createDepositInvoice(job, paidAmount, context);
	for (const payment of payments) db.update(payment, { invoiceId: invoice.id });
}
