import { businessAccountOf } from "../../core/account";
import { mergeCustomFields } from "../../core/customFields";
import { dateInDays } from "../../core/dates";
import type { Context, Fields, Row } from "../../core/types";
import { nextInvoiceNumber } from "../Invoice/nextInvoiceNumber";
import { defaultPaymentOptions } from "../PaymentSettings/domain";
import { taxRateIdOf } from "./billingTerms";

/** Creates an invoice for a job, still without line items. */
export function createDraftInvoice(
	job: Row,
	{ db, now }: Context,
	additionalFields: Fields = {},
): Row {
	const createdAt = now.toISOString();
	const invoicingSettings = businessAccountOf(db).settings?.invoicing;
	const invoiceNet = invoicingSettings?.defaultInvoiceNet ?? 14;
	const invoiceNumber = nextInvoiceNumber(db);
	const { allowPortelloAchPayments, allowPortelloCreditCardPayments } = defaultPaymentOptions(
		db,
		"invoice",
	);
	return db.create("Invoice", {
		clientId: job.clientId,
		propertyIds: job.propertyId ? [job.propertyId] : [],
		jobIds: [job.id],
		scheduledInvoiceId: null,
		invoiceNumber,
		subject: job.title,
		message: null,
		contractDisclaimer: invoicingSettings?.defaultInvoiceContract || null,
		issuedDate: null,
		dueDate: dateInDays(now, invoiceNet),
		invoiceNet,
		taxRateId: taxRateIdOf(job, { db }),
		taxCalculationMethod: "EXCLUSIVE",
		allowReviewRequest: true,
		salespersonId: job.salespersonId,
		paymentSettings: {
			allowPortelloAchPayments,
			allowPortelloCreditCardPayments,
			allowPartialPayments: true,
		},
		customFields: mergeCustomFields(db, {
			owner: `Invoice ${invoiceNumber}`,
			appliesTo: "ALL_INVOICES",
		}),
		createdAt,
		updatedAt: createdAt,
		...additionalFields,
	});
}

/** Adds line items of a job to its invoice. The invoice also remembers in `madeFor` how they were then. */
export function addLineItems(invoice: Row, items: readonly Row[], { db }: Context): void {
	db.update(invoice, { madeFor: items.map((item) => ({ ...item })) });
	for (const { id, jobId: _, __typename, ...item } of items)
		db.create("InvoiceLineItem", { ...item, invoiceId: invoice.id, jobLineItemId: id });
}
