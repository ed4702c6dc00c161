import { sampleCustomFields } from "../../core/customFields";
import { dateInDays, instantInDays } from "../../core/dates";
import { idOf, type Records } from "../../core/records";
import type { Fields, Seed } from "../../core/types";
import { roundToCents } from "../LineItem/amounts";
import { createSampleLineItems, type SampleLineItem } from "../LineItem/sampleCatalogue";

/**
 * Client, subject, days from today of issue and due date (undefined for a draft), items, paid share, job,
 * other fields.
 */
const invoices: [
	client: string,
	subject: string,
	days: [issued: number, due: number] | undefined,
	items: SampleLineItem[],
	paid?: number,
	job?: number,
	more?: Fields,
][] = [
	["Yuki Tanabe", "Hedge trimming", undefined, [["Hedge trimming", 3]], 0, 119],
	["Harriet Bloom", "Lawn care in the last month", [-4, 10], [["Lawn mowing", 4]], 0, 101],
	["Desmond Achebe", "Lawn care in the last month", [-14, 0], [["Lawn mowing", 4]], 0.5, 102],
	["Walter Kowalchuk", "Core aeration", [-40, -26], [["Core aeration"], ["Weed control"]]],
	["Hassan Yusuf", "Fall leaf removal", [-38, -24], [["Fall leaf removal"]], 1, 123],
	["Hugh Pemberton", "Tree pruning", [-200, -186], [["Tree pruning", 3]]],
	[
		"Sofia Lindgren",
		"Front bed redesign",
		[-3, 11],
		[
			["Landscape design consultation"],
			["Perennial, 1 gallon", 22],
			["Delivery", 1, { unitPrice: 45, taxable: false }],
		],
		0,
		122,
		{ discount: { rate: 10, type: "Percent" }, referralCredit: 5 },
	],
	[
		"Grace Oyelaran",
		"Playground sod, deposit",
		[-2, 12],
		[
			[
				"Sod installation",
				1800,
				{ share: 0.25, originalCost: 5850, jobLineItemId: idOf("JobLineItem", "120/0") },
			],
		],
		0,
		120,
		{ scheduledInvoiceId: idOf("ScheduledInvoice", "120/0") },
	],
];

/** Creates a card payment with a partial refund. */
function sowRefundedPayment(db: Records, now: Date, number: number) {
	const shared = {
		invoiceId: idOf("Invoice", number),
		clientId: db.getOrThrow("Invoice", idOf("Invoice", number)).clientId,
		paymentType: "BRISKO_PAYMENTS",
	};
	const payment = db.create(
		"PaymentRecord",
		{
			...shared,
			adjustmentType: "PAYMENT",
			amount: 400,
			tipAmount: 20,
			briskoPaymentTransactionStatus: "PARTIALLY_REFUNDED",
			entryDate: instantInDays(now, -2, 10),
		},
		`${number}/card`,
	);
	db.create(
		"PaymentRecord",
		{
			...shared,
			adjustmentType: "REFUND",
			amount: 50,
			refundOfId: payment.id,
			entryDate: instantInDays(now, -1, 10),
		},
		`${number}/refund`,
	);
}

export const seed: Seed["seed"] = (db, { now, business }) => {
	if (business.settings.empty) return;
	invoices.forEach(([client, subject, days, items, paid = 0, job, more], index) => {
		const number = 1021 + index;
		const createdAt = instantInDays(now, days?.[0] ?? -1, 12);
		const invoice = db.create(
			"Invoice",
			{
				clientId: idOf("Client", client),
				propertyIds: [idOf("Property", client)],
				jobIds: job ? [idOf("Job", job)] : [],
				invoiceNumber: String(number),
				subject,
				message: "Thank you for your business!",
				contractDisclaimer: "Please pay within 14 days.",
				sentAt: days ? createdAt : null,
				issuedDate: days ? dateInDays(now, days[0]) : null,
				dueDate: days ? dateInDays(now, days[1]) : null,
				invoiceNet: 14,
				isBadDebt: client === "Hugh Pemberton",
				taxRateId: idOf("TaxRate", "Idaho sales tax"),
				taxCalculationMethod: "EXCLUSIVE",
				allowReviewRequest: true,
				salespersonId: idOf("User", "tom"),
				previewUrl: `https://portal.example/invoices/${number}`,
				paymentSettings: {
					allowPortelloAchPayments: true,
					allowPortelloCreditCardPayments: true,
					allowPartialPayments: true,
				},
				customFields: sampleCustomFields(`Invoice ${number}`, { "PO number": "" }),
				createdAt,
				updatedAt: createdAt,
				...more,
			},
			number,
		);
		createSampleLineItems(db, "Invoice", number, items);
		const total = db
			.where("InvoiceLineItem", "invoiceId", invoice.id)
			.reduce((all, item) => all + item.quantity * item.unitPrice * 1.06, 0);
		if (paid)
			db.create(
				"PaymentRecord",
				{
					invoiceId: invoice.id,
					clientId: invoice.clientId,
					adjustmentType: "PAYMENT",
					paymentType: index % 2 ? "CASH" : "CHEQUE",
					amount: roundToCents(total * paid),
					entryDate: instantInDays(now, (days?.[0] ?? 0) + 3, 10),
				},
				number,
			);
	});
	sowRefundedPayment(db, now, 1027);
};
