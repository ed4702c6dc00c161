import { business } from "../../core/business";
import type { Context, Fields } from "../../core/types";
import { query } from "./domain";

it("the month's figures count invoices that were sent, and those paid on the spot", () => {
	const shop = business("figures");
	shop.reset({ empty: true });
	const { db } = shop;
	const bill = (price: number, dates: Fields, paidOn?: string) => {
		const createdAt = "2026-11-20T17:00:00.000Z";
		const { id: invoiceId } = db.create("Invoice", { createdAt, ...dates });
		db.create("InvoiceLineItem", { invoiceId, quantity: 1, unitPrice: price });
		const entryDate = paidOn && `${paidOn}T17:00:00.000Z`;
		if (paidOn) db.create("PaymentRecord", { invoiceId, amount: price, entryDate });
	};
	bill(100, { issuedDate: "2026-12-03", sentAt: "2026-12-03T17:00:00.000Z" });
	bill(20, {}, "2026-12-05");
	bill(3, { issuedDate: "2026-12-05" });
	bill(4, {}, "2026-11-25");

	const createdAt = { after: "2026-12-01T07:00:00.000Z", before: "2027-01-01T06:59:59.999Z" };
	const context = { db, now: new Date("2026-12-31T17:00:00.000Z") } as Context;
	const days = query?.invoiceIssuedKpis?.({ filter: { createdAt } }, context);
	expect(days).toEqual([
		{ date: "2026-12-03", issuedCount: 1, issuedTotal: 100, paidCount: 0, paidTotal: 0 },
		{ date: "2026-12-05", issuedCount: 1, issuedTotal: 20, paidCount: 1, paidTotal: 20 },
	]);
});
