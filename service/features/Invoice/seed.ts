import { sampleCustomFields } from "../../core/customFields";
import { dateInDays, instantInDays } from "../../core/dates";
import { idOf, type Records } from "../../core/records";
import type { Row, Seed } from "../../core/types";
import { roundToCents } from "../LineItem/amounts";
import { createSampleLineItems } from "../LineItem/sampleCatalogue";
import { sampleInvoices } from "./sampleInvoices";

/** With the sales tax of Idaho. */
const TAX_FACTOR = 1.06;

/** Creates a payment by check for a part of the invoice. */
function createPartialPayment(
	invoice: Row,
	{ paidShare, entryDate }: { paidShare: number; entryDate: string },
	db: Records,
) {
	const total = db
		.where("InvoiceLineItem", "invoiceId", invoice.id)
		.reduce((sum, { quantity, unitPrice }) => sum + quantity * unitPrice * TAX_FACTOR, 0);
	db.create(
		"PaymentRecord",
		{
			invoiceId: invoice.id,
			clientId: invoice.clientId,
			adjustmentType: "PAYMENT",
			paymentType: "CHEQUE",
			amount: roundToCents(total * paidShare),
			entryDate,
		},
		invoice.invoiceNumber,
	);
}

/** Creates a card payment with a partial refund. */
function createRefundedPayment(db: Records, now: Date, invoiceNumber: number) {
	const invoice = db.getOrThrow("Invoice", idOf("Invoice", invoiceNumber));
	const sharedFields = {
		invoiceId: invoice.id,
		clientId: invoice.clientId,
		paymentType: "BRISKO_PAYMENTS",
	};
	const payment = db.create(
		"PaymentRecord",
		{
			...sharedFields,
			adjustmentType: "PAYMENT",
			amount: 400,
			tipAmount: 20,
			briskoPaymentTransactionStatus: "PARTIALLY_REFUNDED",
			entryDate: instantInDays(now, -2, 10),
		},
		`${invoiceNumber}/card`,
	);
	db.create(
		"PaymentRecord",
		{
			...sharedFields,
			adjustmentType: "REFUND",
			amount: 50,
			refundOfId: payment.id,
			entryDate: instantInDays(now, -1, 10),
		},
		`${invoiceNumber}/refund`,
	);
}

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	for (const sampleInvoice of sampleInvoices) {
		const { number, client, subject, days, lineItems } = sampleInvoice;
		const { paidShare, jobNumber, otherFields } = sampleInvoice;
		const createdAt = instantInDays(now, days?.issued ?? -1, 12);
		const invoice = db.create(
			"Invoice",
			{
				clientId: idOf("Client", client),
				propertyIds: [idOf("Property", client)],
				jobIds: jobNumber ? [idOf("Job", jobNumber)] : [],
				invoiceNumber: String(number),
				subject,
				message: "Thank you for your business!",
				contractDisclaimer: "Please pay within 14 days.",
				sentAt: days ? createdAt : null,
				issuedDate: days ? dateInDays(now, days.issued) : null,
				dueDate: days ? dateInDays(now, days.due) : null,
				invoiceNet: 14,
				isBadDebt: false,
				taxRateId: idOf("TaxRate", "Idaho sales tax"),
				taxCalculationMethod: "EXCLUSIVE",
				allowReviewRequest: true,
				salespersonId: idOf("User", "tom"),
				paymentSettings: {
					allowPortelloAchPayments: true,
					allowPortelloCreditCardPayments: true,
					allowPartialPayments: true,
				},
				customFields: sampleCustomFields(`Invoice ${number}`, { "PO number": "" }),
				createdAt,
				updatedAt: createdAt,
				...otherFields,
			},
			number,
		);
		createSampleLineItems(db, "Invoice", number, lineItems);
		if (paidShare) {
			const entryDate = instantInDays(now, (days?.issued ?? 0) + 3, 10);
			createPartialPayment(invoice, { paidShare, entryDate }, db);
		}
	}
	createRefundedPayment(db, now, 1027);
};
