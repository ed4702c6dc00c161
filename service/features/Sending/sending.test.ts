import { businessNamed } from "../../core/business";
import { definitions } from "../../core/features";
import type { HtmlPage } from "../../core/fileResponse";
import { idOf } from "../../core/records";
import type { Context, Fields, Row } from "../../core/types";
import { runAgentTask } from "../BriskoAI/voice/agent";
import { invoiceStatus } from "../Invoice/status";
import { fields as fieldsOfRequests } from "../Request/domain";
import { fields, mutation, query, rest } from "./domain";

const shop = businessNamed("sending");
const contextOn = (day: string) => {
	const now = new Date(`${day}T17:00:00.000Z`);
	const { db } = shop;
	const me = db.getOrThrow("User", idOf("User", "maya"));
	return {
		db,
		now,
		me,
		business: shop,
		headers: { host: "localhost" },
	} as Partial<Context> as Context;
};
beforeEach(() => shop.reset({ now: "2026-11-30T17:00:00.000Z" }));

const words = (type: string, attachmentId: string, context: Context) =>
	query?.commsEmailTemplates?.({ attachmentId, messageType: type }, context) as Fields;
const send = (type: string, attachmentId: string, context: Context) =>
	mutation?.workObjectSendEmail?.(
		{ input: { type, attachmentId, recipients: ["yuki@example.com"] } },
		context,
	);

const draft = { dueDate: "2026-12-14", invoiceNet: 14, issuedDate: null };
it.each([
	["without a date of issue", {}, "2027-01-10", "January 10, 2027"],
	[
		"whose due date was picked",
		{ invoiceNet: null, dueDate: "2027-01-04" },
		"2027-01-04",
		"January 4, 2027",
	],
	[
		"with a date of issue",
		{ issuedDate: "2026-12-20", dueDate: "2027-01-03" },
		"2027-01-03",
		"January 3, 2027",
	],
])("an invoice %s that is sent late is due when its message says", (_, dates, due, inWords) => {
	const { db } = shop;
	const invoice = db.update(db.getOrThrow("Invoice", idOf("Invoice", 1021)), {
		...draft,
		...dates,
	});
	const late = contextOn("2026-12-27");
	expect(fields?.Invoice?.dueDate?.(invoice, {}, late)).toBe(due);
	expect(words("INVOICE_SENT", invoice.id, late).message).toContain(`, due ${inWords}.`);
	send("INVOICE_SENT", invoice.id, late);
	expect(invoice.dueDate).toBe(due);
	expect(invoiceStatus(invoice, db, late.now)).toBe("SENT_NOT_DUE");
	// A reminder doesn't give more time.
	send("INVOICE_SENT", invoice.id, contextOn("2027-01-02"));
	expect(invoice.dueDate).toBe(due);
});

it("an invoice that the assistant sends late has its full time to pay, too", async () => {
	const { db } = shop;
	const invoice = db.update(db.getOrThrow("Invoice", idOf("Invoice", 1021)), {
		...draft,
		sentAt: null,
	});
	const late = contextOn("2026-12-27");
	const screen = { invoiceEncodedId: invoice.id };
	const task = JSON.stringify({ task: "Send this invoice", isConfirmed: true, screen });
	const isDone = new Promise((resolve) => jest.spyOn(shop, "publish").mockImplementation(resolve));
	runAgentTask({ input: { task } }, late);
	await isDone;
	expect(invoiceStatus(invoice, db, late.now)).toBe("SENT_NOT_DUE");
	// The date stays from then on.
	expect(fields?.Invoice?.dueDate?.(invoice, {}, contextOn("2027-01-02"))).toBe("2027-01-10");
});

it("thanks for the payment when a paid invoice is sent", () => {
	const { db } = shop;
	const id = idOf("Invoice", 1021);
	const context = contextOn("2026-11-30");
	db.create("PaymentRecord", { invoiceId: id, adjustmentType: "PAYMENT", amount: 10_000 });
	const { subject, message } = words("INVOICE_SENT", id, context);
	expect(subject).toBe(words("BALANCE_ADJUSTMENT_RECEIPT_SENT", id, context).subject);
	expect(message).toContain("Thank you for your payment.");
});

it.each([
	["DRAFT", "AWAITING_RESPONSE"],
	["CHANGES_REQUESTED", "AWAITING_RESPONSE"],
	["AWAITING_RESPONSE", "AWAITING_RESPONSE"],
	["ARCHIVED", "AWAITING_RESPONSE"],
	["APPROVED", "APPROVED"],
	["CONVERTED", "CONVERTED"],
])("a quote that is sent as %s is %s", (before, after) => {
	const transitionedAt = "2026-11-20T17:00:00.000Z";
	const quote = shop.db.create("Quote", { quoteStatus: before, transitionedAt });
	const today = contextOn("2026-11-30");
	send("QUOTE_SENT", quote.id, today);
	expect(quote.quoteStatus).toBe(after);
	// The client's answer is awaited from now on, whatever they saw before.
	const isAwaited = after === "AWAITING_RESPONSE";
	expect(quote.transitionedAt).toBe(isAwaited ? today.now.toISOString() : transitionedAt);
});

describe("a booking confirmation says when and where", () => {
	const time = { startAt: "2027-01-01T02:30:00.000Z", endAt: "2027-01-01T03:30:00.000Z" };
	const day = { startAt: "2027-01-01T07:00:00.000Z", endAt: "2027-01-02T06:59:00.000Z" };
	const place = () => {
		const address = { street: "12 Elm Street" };
		const { id: propertyId } = shop.db.create("Property", { address });
		return { clientId: idOf("Client", "Harriet Bloom"), propertyId };
	};

	it.each([
		["at a time", time, "for Thursday, December 31 at 7:30 PM, 12 Elm Street."],
		["at any time of a day", { ...day, allDay: true }, "for Friday, January 1, 12 Elm Street."],
	])("of an assessment %s", (_, schedule, expected) => {
		const today = contextOn("2026-12-30");
		const request = shop.db.create("Request", place());
		const assessment = shop.db.create("Assessment", { requestId: request.id, ...schedule });
		const { message } = words("ASSESSMENT_BOOKED", assessment.id, today);
		expect(message).toContain(`Your assessment is booked ${expected}`);
		// Nobody has typed a title.
		const title = fieldsOfRequests?.Assessment?.title?.(assessment, {}, today);
		expect(title).toBe("Harriet Bloom");
	});

	it("of a job's next visit", () => {
		const { db } = shop;
		const { id: jobId } = db.create("Job", place());
		const past = { startAt: "2026-12-20T16:00:00.000Z", endAt: "2026-12-20T17:00:00.000Z" };
		for (const schedule of [{ startAt: null, endAt: null }, day, time, past])
			db.create("Visit", { jobId, ...schedule });
		const { message } = words("JOB_BOOKING_CONFIRMATION", jobId, contextOn("2026-12-30"));
		const expected = "for Thursday, December 31 at 7:30 PM, 12 Elm Street.";
		expect(message).toContain(`Your visit is booked ${expected}`);
	});
});

it("a buyer is greeted by name once it is known, and not asked for what was refunded", () => {
	const context = contextOn("2026-11-30");
	const lineItems = [{ name: "Peonies", cost: 12, quantity: 1 }];
	const sale = definitions.mutation().createPlaceholderClientInvoice!(
		{ input: { lineItems } },
		context,
	) as Fields;
	const greeting = () => words("INVOICE_SENT", sale.invoice.id, context).message.split("\n")[0];
	expect(greeting()).toBe("Hi there,");
	shop.db.update(shop.db.getOrThrow("Client", sale.invoice.clientId), { firstName: "Rosa" });
	expect(greeting()).toBe("Hi Rosa,");

	const pay = { invoiceId: sale.invoice.id, amount: 12 };
	for (const adjustmentType of ["PAYMENT", "REFUND"])
		shop.db.create("PaymentRecord", { ...pay, adjustmentType });
	expect(words("INVOICE_SENT", sale.invoice.id, context).subject).toMatch(/^Receipt/);
});

it.each([
	["INVOICE_SENT", idOf("Invoice", 1021), idOf("Invoice", 1021)],
	["ASSESSMENT_BOOKED", undefined, idOf("Request", "hedge")],
])("the text of %s links to its record in the conversation", (type, id, linked) => {
	const { db } = shop;
	const attachmentId = id ?? db.create("Assessment", { requestId: linked }).id;
	const recipients = ["(208) 555-0152"];
	const input = { type, attachmentId, recipients, message: "Hello" };
	mutation?.workObjectSendSms?.({ input }, contextOn("2026-11-30"));
	const text = db.all("TextMessage").at(-1) as Row;
	expect(text.linkableWorkObjectId).toBe(linked);
	// It is her husband's number.
	const { with: other } = definitions.fields().Conversation!;
	const conversation = db.getOrThrow("Conversation", text.conversationId);
	expect(other!(conversation, {}, { db } as Context)).toMatchObject({
		name: "Harriet Bloom",
		phoneNumber: { friendly: "(208) 555-0152" },
	});
});

it('"On my way" goes to the default number', () => {
	const { db } = shop;
	const phones = ["2085550111", "2085550112"].map((number, at) => ({
		number,
		smsAllowed: true,
		primary: at === 1,
	}));
	const { id: clientId } = db.create("Client", { phones });
	const { id: appointmentId } = db.create("Visit", { clientId });
	const input = { message: "On my way" };
	definitions.mutation().sendOnMyWayMessage!({ input, appointmentId }, contextOn("2026-11-30"));
	const { conversationId } = db.all("TextMessage").at(-1) as Row;
	expect(db.get(conversationId)?.externalPhoneNumber).toBe("+12085550112");
});

describe("the client's page", () => {
	const pageOf = (kind: string, id: string) => {
		const params = { business: `+${shop.key}`, kind, id };
		const page = rest?.["GET /portal/:business/:kind/:id"]?.({
			body: {},
			params,
		} as never) as HtmlPage;
		return page.bytes.toString();
	};
	/** What is read there, line by line. */
	const read = (html: string) =>
		html
			.replace(/[\s\S]*<body.*?>|<script[\s\S]*/g, "")
			.replace(/<\/(p|h1)>/g, "\n")
			.replace(/<.*?>/g, " ")
			.replaceAll("&#38;", "&")
			.split("\n")
			.map((line) => line.trim().replace(/ +/g, " "))
			.filter(Boolean);
	const typed = { message: "See you soon.", contractDisclaimer: "Two years of warranty." };

	it("shows what is left to pay on an invoice", () => {
		const { db } = shop;
		const invoiceId = db.create("Invoice", {
			...typed,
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
		expect(read(pageOf("invoices", invoiceId))).toEqual(expected);
		// The attached file is the same.
		expect(read(pageOf("documents", invoiceId))).toEqual(expected);
	});

	it("says for whom and for which place an invoice from a job is, with its order number", () => {
		const { db } = shop;
		const [property] = db.where("Property", "clientId", idOf("Client", "Harriet Bloom")) as [Row];
		const { clientId, id: propertyId } = property;
		const { id: jobId } = db.create("Job", { clientId, propertyId, title: "Front yard" });
		db.create("JobLineItem", { jobId, name: "Fence", unitPrice: 200, quantity: 1 });
		const create = definitions.mutation().invoiceCreateFromJob!;
		const { invoice } = create({ jobId }, contextOn("2026-11-30")) as Fields;
		const [order] = invoice.customFields;
		expect(order.label).toBe("PO number");
		order.valueText = "PO-9917";
		expect(read(pageOf("invoices", invoice.id)).slice(2, 6)).toEqual([
			"Harriet Bloom",
			"1215 N 12th Street, Boise, 83702",
			"Service address: 1215 N 12th Street, Boise, 83702",
			"PO number: PO-9917",
		]);
	});

	it("is that of the branch which has sent it", () => {
		const branch = businessNamed("branch-nampa-sending");
		const [client] = branch.db.all("Client");
		const { id } = branch.db.create("Invoice", { invoiceNumber: "1", clientId: client?.id });
		const params = { business: `+${branch.key}`, kind: "invoices", id };
		const page = rest?.["GET /portal/:business/:kind/:id"]?.({ params } as never) as HtmlPage;
		expect(read(page.bytes.toString())[1]).toBe("Greenfield Treasure Valley");
	});

	it("shows the choices and the deposit of a quote", () => {
		const { db } = shop;
		const deposit = { rate: 25, type: "Percent" };
		const quoteId = db.create("Quote", { ...typed, quoteNumber: "78", title: "Fence", deposit }).id;
		const add = (name: string, unitPrice: number, optional = false, recommended = false) =>
			db.create("QuoteLineItem", { quoteId, name, unitPrice, optional, recommended }).id;
		add("Posts", 100);
		const optionIds = [add("Pine", 200, true, true), add("Cedar", 350, true)];
		db.create("ChoiceSet", { quoteId, name: "Boards", optionIds });
		add("Gate", 80, true);
		expect(read(pageOf("quotes", quoteId))).toEqual([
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
		const { db } = shop;
		const script = "<img src=x onerror=alert(1)>";
		const words = ["invoiceNumber", "subject", "message", "contractDisclaimer", "dueDate"];
		const invoiceId = db.create(
			"Invoice",
			Object.fromEntries(words.map((key) => [key, script])),
		).id;
		db.create("InvoiceLineItem", { invoiceId, name: script });
		const quoteId = db.create("Quote", { title: script }).id;
		const optionIds = [db.create("QuoteLineItem", { quoteId, optional: true }).id];
		db.create("ChoiceSet", { quoteId, name: script, optionIds });
		db.update(db.getOrThrow("Account", idOf("Account", "greenfield")), { name: script });
		for (const id of [invoiceId, quoteId]) expect(pageOf("any", id)).not.toContain("<img");
	});
});
