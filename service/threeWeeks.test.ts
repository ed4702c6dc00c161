import { businessNamed } from "./core/business";
import { definitions } from "./core/features";
import type { Context, Fields, Row } from "./core/types";
import { amountsOf, lineItemsOf } from "./features/LineItem/amounts";

/** A small business whose clients begin with nothing to pay. Each action takes place on the given day. */
function createSmallBusiness() {
	const business = businessNamed("three-weeks");
	business.reset({ now: "2026-11-09T15:00:00.000Z" });
	const { db } = business;
	for (const job of [...db.all("Job")]) db.remove(job);
	const { id: taxRateId } = db.create("TaxRate", { name: "Sales tax", tax: 6 });
	const contextOn = (day: string) => {
		const now = new Date(`${day}T20:00:00.000Z`);
		return { db, business, me: db.all("User")[0], now, headers: {} } as unknown as Context;
	};
	const runMutationOn = (day: string, name: string, args: Fields) =>
		definitions.mutation()[name]?.(args, contextOn(day)) as Fields;
	const client = (name: string): Row => {
		const { id: clientId } = db.create("Client", { firstName: name, emails: [], phones: [] });
		return db.create("Property", { clientId, taxRateId, address: { street1: "12 Elm St" } });
	};
	const quote = (place: Row, line: Fields, more: Fields): Row => {
		const lineItems = [{ quantity: 1, taxable: true, ...line }];
		const { clientId, id: propertyId } = place;
		const attributes = { clientId, propertyId, lineItems, taxRateId, ...more };
		return runMutationOn("2026-11-09", "quoteCreate", { attributes }).quote;
	};
	const job = (
		place: Row,
		line: Fields,
		isWeekly: boolean,
		invoicingSchedule: string,
		from?: Row,
	) =>
		runMutationOn("2026-11-09", "jobCreate", {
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
		runMutationOn,
		client,
		quote,
		job,
		visitsOf: ({ id }: Row) => db.where("Visit", "jobId", id),
		pay: (day: string, invoice: Row, amount: number) =>
			runMutationOn(day, "invoiceCreatePaymentRecord", {
				input: { invoiceId: invoice.id, amount, paymentDetails: { cashPaymentDetails: {} } },
			}),
		send: (day: string, invoice: Row) =>
			runMutationOn(day, "workObjectSendEmail", {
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
	const business = createSmallBusiness();
	const { runMutationOn, visitsOf } = business;
	const mondays = ["2026-11-09", "2026-11-16", "2026-11-23"];

	// Ana has a season's deposit for her weekly lawn, and an invoice after each visit.
	const ana = business.client("Ana");
	const mowing = { name: "Mowing", unitPrice: 45, taxable: false };
	const season = business.quote(ana, mowing, { deposit: { type: "Unit", rate: 100 } });
	const deposit = { quoteId: season.id, amount: 100, paymentDetails: { cashPaymentDetails: {} } };
	runMutationOn("2026-11-09", "quoteCreatePaymentRecord", { input: deposit });
	const lawn = business.job(ana, mowing, true, "PER_VISIT", season);
	expect(visitsOf(lawn)).toHaveLength(3);
	mondays.forEach((day, week) => {
		const visitId = visitsOf(lawn)[week]?.id;
		runMutationOn(day, "visitComplete", { visitId });
		const { invoice } = runMutationOn(day, "invoiceCreateFromVisits", { visitIds: [visitId] });
		business.send(day, invoice);
	});
	// He remembers afterwards that he has hauled away branches.
	const hauling = [{ name: "Hauling", quantity: 1, unitPrice: 60, taxable: false }];
	const [, second] = visitsOf(lawn);
	runMutationOn("2026-11-23", "visitCreateLineItems", {
		visitId: second?.id,
		input: { lineItems: hauling },
	});
	expect(business.toInvoice()).toEqual([1, 60]);
	const { invoice: extra } = runMutationOn("2026-11-24", "invoiceCreateFromJob", {
		jobId: lawn.id,
	});
	expect(business.totalOf(extra)).toBe(60);
	business.send("2026-11-24", extra);

	// Ben's fence was agreed without tax. He pays, complains about a crooked gate, and gets $100 back.
	const ben = business.client("Ben");
	const posts = { name: "Fence", unitPrice: 1000 };
	const job = business.job(
		ben,
		posts,
		false,
		"ON_COMPLETION",
		business.quote(ben, posts, { taxRateId: null }),
	);
	runMutationOn("2026-11-12", "visitComplete", { visitId: visitsOf(job)[0]?.id });
	runMutationOn("2026-11-12", "jobClose", { jobId: job.id, input: {} });
	const { invoice: fenceInvoice } = runMutationOn("2026-11-12", "invoiceCreateFromJob", {
		jobId: job.id,
	});
	business.send("2026-11-12", fenceInvoice);
	const { paymentRecord } = business.pay("2026-11-20", fenceInvoice, 1000);
	const input = {
		lineItems: [{ lineItemId: business.lineOf(fenceInvoice, "Fence").id, unitPrice: 900 }],
	};
	runMutationOn("2026-11-27", "invoiceEditLineItems", { invoiceId: fenceInvoice.id, input });
	business.refund(paymentRecord, 100);

	// Cleo gets one invoice at the month's end. She disputes a visit, which is taken off.
	const cleo = business.client("Cleo");
	const beds = business.job(cleo, { name: "Flower beds", unitPrice: 33.33 }, true, "PERIODIC");
	for (const [week, visit] of visitsOf(beds).entries())
		runMutationOn(mondays[week] ?? "", "visitComplete", { visitId: visit.id });
	const { invoice: month } = runMutationOn("2026-11-30", "invoiceCreateFromJob", {
		jobId: beds.id,
	});
	business.send("2026-11-30", month);
	expect(business.totalOf(month)).toBe(105.99);
	const lineItemIds = [business.lineOf(month, "Flower beds").id];
	runMutationOn("2026-11-30", "invoiceDeleteLineItems", {
		invoiceId: month.id,
		input: { lineItemIds },
	});

	expect([ana, ben, cleo].map(business.owes)).toEqual([3 * 45 - 100 + 60, 0, 70.66]);
	expect(business.toInvoice()).toEqual([0, 0]);
});
