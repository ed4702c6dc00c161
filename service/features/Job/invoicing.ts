import { date } from "../../core/day";
import { UserError } from "../../core/errors";
import type { Context, Fields, Row } from "../../core/types";
import { amountsOf, cents, costOf, lineItemsOf, sum, unbilledOf } from "../LineItem/money";

export const invoicesOf = (job: Row, { db }: Pick<Context, "db">) =>
	db.all("Invoice").filter(({ jobIds = [] }) => jobIds.includes(job.id));

/** Whether the job is billed on the last day of every month. */
export const isMonthly = ({ invoiceSchedule }: Row): boolean =>
	invoiceSchedule?.billingFrequency === "PERIODIC";

/** Whether the visit is completed and not on an invoice yet. */
export const isVisitDue = (visit: Row) => Boolean(visit.isComplete && !visit.invoiceId);

export const taxRateIdOf = (job: Row, { db }: Pick<Context, "db">): string | null =>
	db.get(job.quoteId)?.taxRateId ?? db.get(job.propertyId)?.taxRateId ?? null;

/** The job's amounts with tax and the quote's discount, which also applies to line items added later. */
export const agreedOf = (job: Row, { db }: Pick<Context, "db">) =>
	amountsOf(db, {
		...job,
		taxRateId: taxRateIdOf(job, { db }),
		discount: db.get(job.quoteId)?.discount,
	});

/** Creates an invoice for a job, still without line items. */
export function draftInvoice(job: Row, { db, now }: Context, more: Fields = {}) {
	const createdAt = now.toISOString();
	const numbers = db.all("Invoice").map(({ invoiceNumber }) => Number(invoiceNumber));
	return db.create("Invoice", {
		clientId: job.clientId,
		propertyIds: job.propertyId ? [job.propertyId] : [],
		jobIds: [job.id],
		scheduledInvoiceId: null,
		invoiceNumber: String(Math.max(1000, ...numbers) + 1),
		subject: job.title,
		message: null,
		contractDisclaimer: null,
		issuedDate: null,
		dueDate: date(now, 14),
		invoiceNet: 14,
		taxRateId: taxRateIdOf(job, { db }),
		taxCalculationMethod: "EXCLUSIVE",
		allowReviewRequest: true,
		salespersonId: job.salespersonId,
		previewUrl: null,
		paymentSettings: {
			allowPortelloAchPayments: true,
			allowPortelloCreditCardPayments: true,
			allowPartialPayments: true,
		},
		customFields: [],
		createdAt,
		updatedAt: createdAt,
		...more,
	});
}

/** Applies the quote's discount, and deducts deposits that were billed before. */
export function grantAgreed(
	invoice: Row,
	job: Row,
	{ subtotal, isFirst }: { subtotal: number; isFirst: boolean },
	context: Context,
) {
	const { db } = context;
	const isDeducted = (id: string) =>
		db.where("InvoiceLineItem", "depositInvoiceId", id).some((line) => db.get(line.invoiceId));
	const deposits = invoicesOf(job, context).filter(
		({ id, depositToDeduct }) => depositToDeduct && !isDeducted(id),
	);
	const quote = db.get(job.quoteId);
	const discount = isFirst && quote?.discount;
	// A percentage discount applies to the work, not to what is left to pay after the deposits.
	const isShareOfWork = discount?.type === "Percent" && deposits.length > 0;
	const fixed = () => ({ rate: cents((subtotal * discount.rate) / 100), type: "Unit" });
	if (discount) db.update(invoice, { discount: isShareOfWork ? fixed() : discount });
	for (const { id, invoiceNumber, depositToDeduct } of deposits)
		db.create("InvoiceLineItem", {
			name: "Deposit",
			description: `Billed with invoice #${invoiceNumber}`,
			category: "SERVICE",
			quantity: 1,
			unitPrice: -depositToDeduct,
			taxable: false,
			invoiceId: invoice.id,
			depositInvoiceId: id,
		});
	// Credits deposits that aren't on an invoice yet, e.g. since the job was created without line items.
	for (const record of quote ? unbilledOf(db, quote) : [])
		db.update(record, { invoiceId: invoice.id });
}

/**
 * Calculates which share of each line item and of the discount one part of a payment schedule bills. The last
 * part gets what is left, so that all parts add up to the whole job.
 */
function partOf(row: Row, rows: Row[], job: Row, { db }: Context) {
	const { total: whole, discountAmount } = agreedOf(job, { db });
	// The part's amount includes tax and discount.
	const share = row.amount / whole;
	const earlier = rows.flatMap(({ id }) => db.where("Invoice", "scheduledInvoiceId", id));
	const isRest =
		earlier.length === rows.length - 1 && sum(rows.map(({ amount }) => amount)) === whole;
	const billed = earlier.flatMap(({ id }) => db.where("InvoiceLineItem", "invoiceId", id));
	const discounts = earlier.map(({ discount }) => discount?.rate ?? 0);
	const discount = isRest ? cents(discountAmount - sum(discounts)) : cents(discountAmount * share);
	return {
		/** Corrects the tax on the last invoice, since it was rounded on each one. */
		settle(invoice: Row): void {
			const bills = [...earlier, invoice].map((one) => amountsOf(db, one).total);
			if (isRest && invoice.taxRateId)
				db.update(invoice, { taxRounding: cents(whole - sum(bills)) });
		},
		discount: discountAmount ? { rate: discount, type: "Unit" } : null,
		shareOf(item: Row): number {
			const cost = costOf(item);
			if (!isRest || !cost) return share;
			const parts = billed.filter(({ jobLineItemId }) => jobLineItemId === item.id);
			return (cost - sum(parts.map(costOf))) / cost;
		},
	};
}

/** Bills the whole job, or one part of its payment schedule. */
export function invoiceCreateFromJob({ jobId, scheduledInvoiceId }: Fields, context: Context) {
	const { db, now } = context;
	const job = db.need("Job", jobId);
	const row = scheduledInvoiceId ? db.need("ScheduledInvoice", scheduledInvoiceId) : undefined;
	if (row && db.where("Invoice", "scheduledInvoiceId", row.id).length)
		throw new UserError("jobId", "This part of the job has been invoiced already");
	const isBilledWhole = !job.progressInvoicingScheduleId && job.billingType !== "VISIT_BASED";
	const all = lineItemsOf(db, job);
	if (!all.length) throw new UserError("jobId", "This job has nothing to invoice");
	const billed = isBilledWhole
		? invoicesOf(job, context).flatMap(({ id }) => db.where("InvoiceLineItem", "invoiceId", id))
		: [];
	const rest = all.filter(
		({ id, name }) =>
			!billed.some((line) => (line.jobLineItemId ? line.jobLineItemId === id : line.name === name)),
	);
	// A monthly price is billed in full each month. A job of which everything is billed already is billed again
	// as a whole.
	const items = isMonthly(job) || !rest.length ? all : rest;

	const rows = db.where(
		"ScheduledInvoice",
		"progressInvoicingScheduleId",
		job.progressInvoicingScheduleId,
	);
	const part = row && partOf(row, rows, job, context);
	const invoice = draftInvoice(
		job,
		context,
		row && {
			scheduledInvoiceId: row.id,
			subject: row.description ?? job.title,
			discount: part?.discount,
		},
	);
	for (const line of items) {
		const { id, jobId: _, __typename, ...item } = line;
		db.create("InvoiceLineItem", {
			...item,
			invoiceId: invoice.id,
			jobLineItemId: id,
			...(part && { share: part.shareOf(line), originalCost: costOf(line) }),
		});
	}
	part?.settle(invoice);
	if (!row) {
		// A percentage discount applies to every invoice, a fixed amount only to the first.
		const isFirst = rest.length === all.length || db.get(job.quoteId)?.discount?.type === "Percent";
		grantAgreed(invoice, job, { subtotal: sum(items.map(costOf)), isFirst }, context);
	}
	if (isBilledWhole)
		for (const visit of db.where("Visit", "jobId", job.id).filter(isVisitDue))
			db.update(visit, { invoiceId: invoice.id });
	const isInvoiced =
		!row || rows.every(({ id }) => db.where("Invoice", "scheduledInvoiceId", id).length);
	db.update(job, { isInvoiced, updatedAt: now.toISOString() });
	return { invoice };
}
