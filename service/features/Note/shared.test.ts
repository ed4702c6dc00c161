import { business } from "../../core/business";
import type { Context, Row } from "../../core/types";
import { mutation } from "../Quote/domain";
import { notesOf } from "./domain";

test("an invoice has the notes of all that it was made from, if they are shared with invoices", () => {
	const { db, now } = business("notes");
	const context = { db, now: now() } as Context;
	const client = db.create("Client", {});
	const made = { clientId: client.id };
	const request = db.create("Request", made);
	const quote = db.create("Quote", { ...made, requestId: request.id });
	const job = db.create("Job", { ...made, quoteId: quote.id });
	for (const owner of [client, request, quote, job])
		for (const invoices of [true, false])
			db.create(`${owner.__typename}Note`, {
				ownerId: owner.id,
				message: owner.__typename,
				linkedTo: { invoices },
			});
	const notesOn = (invoice: Row) =>
		notesOf(invoice, {}, context)
			.map(({ message }) => message)
			.sort();

	const ofJob = db.create("Invoice", { ...made, jobIds: [job.id] });
	expect(notesOn(ofJob)).toEqual(["Client", "Job", "Quote", "Request"]);
	mutation?.invoiceCreateFromQuote?.({ input: { quoteId: quote.id } }, context);
	expect(notesOn(db.all("Invoice").at(-1) as Row)).toEqual(["Client", "Quote", "Request"]);
});
