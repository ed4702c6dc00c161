import { businessNamed } from "../../core/business";
import type { Context } from "../../core/types";
import { fields } from "./domain";

test.each([
	["a bill that was sent", { sentAt: "2027-01-04T17:00:00.000Z" }, 20, 80],
	["a draft with a date, which nobody owes yet", { issuedDate: "2027-01-04" }, 0, 0],
	["a draft that was paid in part on the spot", {}, 20, 80],
	["a draft that was paid too much on the spot", {}, 151.53, -51.53],
	["a debt that was written off", { sentAt: "2026-01-04T17:00:00.000Z", isBadDebt: true }, 20, 0],
	["a bill that was deleted after the payment", undefined, 20, -20],
])("a client's balance with %s", (_, invoiceFields, amount, expected) => {
	const business = businessNamed("balance");
	business.reset();
	const { db } = business;
	const client = db.create("Client", { firstName: "Ada" });
	const invoice = invoiceFields && db.create("Invoice", { ...invoiceFields, clientId: client.id });
	const work = { invoiceId: invoice?.id, quantity: 1, unitPrice: 100, taxable: false };
	if (invoice) db.create("InvoiceLineItem", work);
	if (amount)
		db.create("PaymentRecord", { clientId: client.id, invoiceId: invoice?.id ?? null, amount });
	expect(fields?.Client?.balance?.(client, {}, { db } as Context)).toBe(expected);
});
