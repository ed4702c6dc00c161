import { businessNamed } from "./core/business";
import { definitions } from "./core/features";
import type { Context, Fields, Row } from "./core/types";
import { amountsOf, lineItemsOf } from "./features/LineItem/amounts";

/** A small business whose clients begin with nothing to pay. Each action takes place on the given day. */
function smallBusiness() {
	const shop = businessNamed("three-weeks");
	shop.reset({ now: "2026-11-09T15:00:00.000Z" });
	const { db } = shop;
	for (const job of [...db.all("Job")]) db.remove(job);
	const { id: taxRateId } = db.create("TaxRate", { name: "Sales tax", tax: 6 });
	const contextOn = (day: string) => {
		const now = new Date(`${day}T20:00:00.000Z`);
		return { db, business: shop, me: db.all("User")[0], now, headers: {} } as unknown as Context;
	};
	const on = (day: string, name: string, args: Fields) =>
		definitions.mutation()[name]?.(args, contextOn(day)) as Fields;
	const client = (name: string): Row => {
		const { id: clientId } = db.create("Client", { firstName: name, emails: [], phones: [] });
		return db.create("Property", { clientId, taxRateId, address: { street1: "12 Elm St" } });
	};
	const quote = (place: Row, line: Fields, more: Fields): Row => {
		const lineItems = [{ quantity: 1, taxable: true, ...line }];
		const { clientId, id: propertyId } = place;
		const attributes = { clientId, propertyId, lineItems, taxRateId, ...more };
		return on("2026-11-09", "quoteCreate", { attributes }).quote;
	};
	const job = (
		place: Row,
		line: Fields,
		isWeekly: boolean,
		invoicingSchedule: string,
		from?: Row,
	) =>
		on("2026-11-09", "jobCreate", {
			input: {
				propertyId: place.id,
				quoteId: from?.id,
				lineItems: [{ quantity: 1, taxable: true, ...line }],
				timeframe: {
					startAt: "2026-11-09",
					...(isWeekly && { durationValue: 3, durationUnits: "WEEKS" }),
				},
				scheduling: {
					createVisits: true,
					assignedTo: [],
					recurrence: isWeekly
						? "DTSTART:20261109T000000\nRRULE:FREQ=WEEKLY;INTERVAL=1;BYDAY=MO"
						: null,
				},
				invoicing: { invoicingType: isWeekly ? "VISIT_BASED" : "FIXED_PRICE", invoicingSchedule },
			},
		}).job as Row;
	return {
		on,
		client,
		quote,
		job,
		visitsOf: ({ id }: Row) => db.where("Visit", "jobId", id),
		pay: (day: string, invoice: Row, amount: number) =>
			on(day, "invoiceCreatePaymentRecord", {
				input: { invoiceId: invoice.id, amount, paymentDetails: { cashPaymentDetails: {} } },
			}),
		send: (day: string, invoice: Row) =>
			on(day, "workObjectSendEmail", {
				input: {
					type: "INVOICE_SENT",
					attachmentId: invoice.id,
					recipients: ["client@example.com"],
				},
			}),
		totalOf: (invoice: Row) => amountsOf(db, invoice).total,
		lineOf: (record: Row, name: string) =>
			lineItemsOf(db, record).find((line) => line.name === name) as Row,
		owes: ({ clientId }: Row) =>
			definitions
				.fields()
				.Client?.balance?.(db.getOrThrow("Client", clientId), {}, contextOn("2026-11-30")),
		/** How many jobs wait for an invoice on Home, and with which sum. */
		toInvoice(): [number, number] {
			const metadata = definitions.query().jobsMetadata?.({}, contextOn("2026-11-30")) as Fields;
			const { statusCounts, statusTotalSum } = metadata;
			return [statusCounts.requiresInvoicing, statusTotalSum.requiresInvoicing];
		},
		refund: (payment: Row, amount: number) =>
			db.create("PaymentRecord", {
				clientId: payment.clientId,
				invoiceId: payment.invoiceId,
				adjustmentType: "REFUND",
				refundOfId: payment.id,
				amount,
				entryDate: "2026-11-27T20:00:00.000Z",
			}),
	};
}

it("after three weeks of work the clients owe what was agreed and done, to the cent", () => {
	const shop = smallBusiness();
	const { on, visitsOf } = shop;
	const mondays = ["2026-11-09", "2026-11-16", "2026-11-23"];

	// Ana has a season's deposit for her weekly lawn, and an invoice after each visit.
	const ana = shop.client("Ana");
	const mowing = { name: "Mowing", unitPrice: 45, taxable: false };
	const season = shop.quote(ana, mowing, { deposit: { type: "Unit", rate: 100 } });
	const deposit = { quoteId: season.id, amount: 100, paymentDetails: { cashPaymentDetails: {} } };
	on("2026-11-09", "quoteCreatePaymentRecord", { input: deposit });
	const lawn = shop.job(ana, mowing, true, "PER_VISIT", season);
	expect(visitsOf(lawn)).toHaveLength(3);
	mondays.forEach((day, week) => {
		const visitId = visitsOf(lawn)[week]?.id;
		on(day, "visitComplete", { visitId });
		const { invoice } = on(day, "invoiceCreateFromVisits", { visitIds: [visitId] });
		shop.send(day, invoice);
	});
	// He remembers afterwards that he has hauled away branches.
	const hauling = [{ name: "Hauling", quantity: 1, unitPrice: 60, taxable: false }];
	const [, second] = visitsOf(lawn);
	on("2026-11-23", "visitCreateLineItems", {
		visitId: second?.id,
		input: { lineItems: hauling },
	});
	expect(shop.toInvoice()).toEqual([1, 60]);
	const { invoice: extra } = on("2026-11-24", "invoiceCreateFromJob", { jobId: lawn.id });
	expect(shop.totalOf(extra)).toBe(60);
	shop.send("2026-11-24", extra);

	// Ben's fence was agreed without tax. He pays, complains about a crooked gate, and gets $100 back.
	const ben = shop.client("Ben");
	const posts = { name: "Fence", unitPrice: 1000 };
	const job = shop.job(
		ben,
		posts,
		false,
		"ON_COMPLETION",
		shop.quote(ben, posts, { taxRateId: null }),
	);
	on("2026-11-12", "visitComplete", { visitId: visitsOf(job)[0]?.id });
	on("2026-11-12", "jobClose", { jobId: job.id, input: {} });
	const { invoice: fenceInvoice } = on("2026-11-12", "invoiceCreateFromJob", { jobId: job.id });
	shop.send("2026-11-12", fenceInvoice);
	const { paymentRecord } = shop.pay("2026-11-20", fenceInvoice, 1000);
	const input = {
		lineItems: [{ lineItemId: shop.lineOf(fenceInvoice, "Fence").id, unitPrice: 900 }],
	};
	on("2026-11-27", "invoiceEditLineItems", { invoiceId: fenceInvoice.id, input });
	shop.refund(paymentRecord, 100);

	// Cleo gets one invoice at the month's end. She disputes a visit, which is taken off.
	const cleo = shop.client("Cleo");
	const beds = shop.job(cleo, { name: "Flower beds", unitPrice: 33.33 }, true, "PERIODIC");
	for (const [week, visit] of visitsOf(beds).entries())
		on(mondays[week] ?? "", "visitComplete", { visitId: visit.id });
	const { invoice: month } = on("2026-11-30", "invoiceCreateFromJob", { jobId: beds.id });
	shop.send("2026-11-30", month);
	expect(shop.totalOf(month)).toBe(105.99);
	const lineItemIds = [shop.lineOf(month, "Flower beds").id];
	on("2026-11-30", "invoiceDeleteLineItems", { invoiceId: month.id, input: { lineItemIds } });

	expect([ana, ben, cleo].map(shop.owes)).toEqual([3 * 45 - 100 + 60, 0, 70.66]);
	expect(shop.toInvoice()).toEqual([0, 0]);
});
