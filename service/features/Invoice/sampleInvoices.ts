import { idOf } from "../../core/records";
import type { Fields } from "../../core/types";
import type { SampleLineItem } from "../LineItem/sampleCatalogue";

interface SampleInvoice {
	number: number;
	/** The client's name, which is also that of the property. */
	client: string;
	subject: string;
	/** The days from today to the date of issue and the due date. A draft has neither. */
	days?: { issued: number; due: number };
	lineItems: SampleLineItem[];
	/** Which part of the total was paid: 0.5 for half of it. */
	paidShare?: number;
	jobNumber?: number;
	otherFields?: Fields;
}

export const sampleInvoices: SampleInvoice[] = [
	{
		number: 1021,
		client: "Yuki Tanabe",
		subject: "Hedge trimming",
		lineItems: [["Hedge trimming", 3]],
		jobNumber: 119,
	},
	{
		number: 1022,
		client: "Harriet Bloom",
		subject: "Lawn care in the last month",
		days: { issued: -4, due: 10 },
		lineItems: [["Lawn mowing", 4]],
		jobNumber: 101,
	},
	{
		number: 1023,
		client: "Desmond Achebe",
		subject: "Lawn care in the last month",
		days: { issued: -14, due: 0 },
		lineItems: [["Lawn mowing", 4]],
		paidShare: 0.5,
		jobNumber: 102,
	},
	{
		number: 1024,
		client: "Walter Kowalchuk",
		subject: "Core aeration",
		days: { issued: -40, due: -26 },
		lineItems: [["Core aeration"], ["Weed control"]],
	},
	{
		number: 1025,
		client: "Hassan Yusuf",
		subject: "Fall leaf removal",
		days: { issued: -38, due: -24 },
		lineItems: [["Fall leaf removal"]],
		paidShare: 1,
		jobNumber: 123,
	},
	{
		number: 1026,
		client: "Hugh Pemberton",
		subject: "Tree pruning",
		days: { issued: -200, due: -186 },
		lineItems: [["Tree pruning", 3]],
		otherFields: { isBadDebt: true },
	},
	{
		number: 1027,
		client: "Sofia Lindgren",
		subject: "Front bed redesign",
		days: { issued: -3, due: 11 },
		lineItems: [
			["Landscape design consultation"],
			["Perennial, 1 gallon", 22],
			["Delivery", 1, { unitPrice: 45, taxable: false }],
		],
		jobNumber: 122,
		otherFields: { discount: { rate: 10, type: "Percent" }, referralCredit: 5 },
	},
	{
		number: 1028,
		client: "Grace Oyelaran",
		subject: "Playground sod, deposit",
		days: { issued: -2, due: 12 },
		lineItems: [
			[
				"Sod installation",
				1800,
				{ share: 0.25, originalCost: 5850, jobLineItemId: idOf("JobLineItem", "120/0") },
			],
		],
		jobNumber: 120,
		otherFields: { scheduledInvoiceId: idOf("ScheduledInvoice", "120/0") },
	},
];
