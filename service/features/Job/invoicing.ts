import { date } from "../../core/day";
import { UserError } from "../../core/errors";
import type { Context, Fields, Row } from "../../core/types";
import { costOf, lineItemsOf, sum } from "../LineItem/money";

export const invoicesOf = (job: Row, { db }: Pick<Context, "db">) =>
	db.all("Invoice").filter(({ jobIds = [] }) => jobIds.includes(job.id));

/** A new invoice of a job, still without lines. */
export function draftInvoice(job: Row, { db, now }: Context, more: Fields = {}) {
	const rate = db.get(job.quoteId)?.taxRateId ?? db.get(job.propertyId)?.taxRateId;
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
		taxRateId: rate ?? null,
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

/** Bills the whole job, or the part that a row of its payment schedule stands for. */
export function invoiceCreateFromJob({ jobId, scheduledInvoiceId }: Fields, context: Context) {
	const { db, now } = context;
	const job = db.need("Job", jobId);
	const row = scheduledInvoiceId ? db.need("ScheduledInvoice", scheduledInvoiceId) : undefined;
	if (row && db.where("Invoice", "scheduledInvoiceId", row.id).length)
		throw new UserError("jobId", "This part of the job has been invoiced already");
	const items = lineItemsOf(db, job);
	if (!items.length) throw new UserError("jobId", "This job has nothing to invoice");

	const share = row ? row.amount / sum(items.map(costOf)) : 1;
	const invoice = draftInvoice(
		job,
		context,
		row && { scheduledInvoiceId: row.id, subject: row.description ?? job.title },
	);
	for (const { id, jobId: _, __typename, ...item } of items)
		db.create("InvoiceLineItem", {
			...item,
			invoiceId: invoice.id,
			jobLineItemId: id,
			...(row && { share, originalCost: costOf(item as Row) }),
		});
	const rows = db.where(
		"ScheduledInvoice",
		"progressInvoicingScheduleId",
		job.progressInvoicingScheduleId,
	);
	const isInvoiced =
		!row || rows.every(({ id }) => db.where("Invoice", "scheduledInvoiceId", id).length);
	db.update(job, { isInvoiced, updatedAt: now.toISOString() });
	return { invoice };
}
