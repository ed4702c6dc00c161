import { businessNamed } from "../../core/business";
import { definitions } from "../../core/features";
import type { HtmlPage } from "../../core/fileResponse";
import { idOf } from "../../core/records";
import type { Context, Fields, Row } from "../../core/types";
import { rest } from "./domain";

const business = businessNamed("client page");
beforeEach(() => business.reset({ now: "2026-11-30T17:00:00.000Z" }));

describe("the client's page", () => {
	const pageOf = (kind: string, id: string, { key } = business) => {
		const params = { business: `+${key}`, kind, id };
		const page = rest?.["GET /portal/:business/:kind/:id"]?.({ params } as never) as HtmlPage;
		return page.bytes.toString();
	};
	/** What is read there, line by line. */
	const linesOf = (html: string) =>
		html
			.replace(/[\s\S]*<body.*?>|<script[\s\S]*/g, "")
			.replace(/<\/(p|h1)>/g, "\n")
			.replace(/<.*?>/g, " ")
			.replaceAll("&#38;", "&")
			.split("\n")
			.map((line) => line.trim().replace(/ +/g, " "))
			.filter(Boolean);
	const texts = { message: "See you soon.", contractDisclaimer: "Two years of warranty." };

	it("shows what is left to pay on an invoice", () => {
		const { db } = business;
		const invoiceId = db.create("Invoice", {
			...texts,
			invoiceNumber: "77",
			subject: "Front yard",
			dueDate: "2026-12-14",
		}).id;
		db.create("InvoiceLineItem", { invoiceId, name: "Fence", unitPrice: 200, optional: false });
		db.create("PaymentRecord", { invoiceId, adjustmentType: "PAYMENT", amount: 150 });
		const expected = [
			"Invoice #77",
			"Greenfield Lawn & Garden",
			"Front yard",
			"Due December 14, 2026",
			"See you soon.",
			"Fence $200.00",
			"Total $200.00",
			"Paid -$150.00",
			"Balance due $50.00",
			"Two years of warranty.",
		];
		expect(linesOf(pageOf("invoices", invoiceId))).toEqual(expected);
		// The attached file is the same.
		expect(linesOf(pageOf("documents", invoiceId))).toEqual(expected);
	});

	it("says for whom and for which place an invoice from a job is, with its order number", () => {
		const { db } = business;
		const [property] = db.where("Property", "clientId", idOf("Client", "Harriet Bloom")) as [Row];
		const { clientId, id: propertyId } = property;
		const { id: jobId } = db.create("Job", { clientId, propertyId, title: "Front yard" });
		db.create("JobLineItem", { jobId, name: "Fence", unitPrice: 200, quantity: 1 });
		const createInvoice = definitions.mutation().invoiceCreateFromJob!;
		const context = { db, now: business.now() } as Context;
		const { invoice } = createInvoice({ jobId }, context) as Fields;
		const [orderNumber] = invoice.customFields;
		expect(orderNumber.label).toBe("PO number");
		orderNumber.valueText = "PO-9917";
		expect(linesOf(pageOf("invoices", invoice.id)).slice(2, 6)).toEqual([
			"Harriet Bloom",
			"1215 N 12th Street, Boise, 83702",
			"Service address: 1215 N 12th Street, Boise, 83702",
			"PO number: PO-9917",
		]);
	});

	it("is that of the branch which has sent it", () => {
		const branch = businessNamed("branch-nampa-page");
		const [client] = branch.db.all("Client");
		const { id } = branch.db.create("Invoice", { invoiceNumber: "1", clientId: client?.id });
		const lines = linesOf(pageOf("invoices", id, branch));
		expect(lines[1]).toBe("Greenfield Treasure Valley");
	});

	it("shows the choices and the deposit of a quote", () => {
		const { db } = business;
		const deposit = { rate: 25, type: "Percent" };
		const quoteId = db.create("Quote", { ...texts, quoteNumber: "78", title: "Fence", deposit }).id;
		const addLineItem = (name: string, unitPrice: number, choice: Fields) =>
			db.create("QuoteLineItem", { quoteId, name, unitPrice, ...choice }).id;
		addLineItem("Posts", 100, { optional: false });
		const optionIds = [
			addLineItem("Pine", 200, { optional: true, recommended: true }),
			addLineItem("Cedar", 350, { optional: true, recommended: false }),
		];
		db.create("ChoiceSet", { quoteId, name: "Boards", optionIds });
		addLineItem("Gate", 80, { optional: true, recommended: false });
		expect(linesOf(pageOf("quotes", quoteId))).toEqual([
			"Quote #78",
			"Greenfield Lawn & Garden",
			"Fence",
			"See you soon.",
			"Posts $100.00",
			"Pine Boards: chosen $200.00",
			"Cedar Boards: not chosen $350.00",
			"Gate Optional: not chosen $80.00",
			"Total $300.00",
			"Deposit due $75.00",
			"Two years of warranty.",
		]);
	});

	it("runs nothing that somebody has typed", () => {
		const { db } = business;
		const script = "<img src=x onerror=alert(1)>";
		const invoiceId = db.create("Invoice", {
			invoiceNumber: script,
			subject: script,
			message: script,
			contractDisclaimer: script,
			dueDate: script,
		}).id;
		db.create("InvoiceLineItem", { invoiceId, name: script });
		const quoteId = db.create("Quote", { title: script }).id;
		const optionIds = [db.create("QuoteLineItem", { quoteId, optional: true }).id];
		db.create("ChoiceSet", { quoteId, name: script, optionIds });
		db.update(db.getOrThrow("Account", idOf("Account", "greenfield")), { name: script });
		for (const id of [invoiceId, quoteId]) expect(pageOf("any", id)).not.toContain("<img");
	});
});
