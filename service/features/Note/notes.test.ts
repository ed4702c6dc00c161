import { businessNamed } from "../../core/business";
import type { Context, Fields, Row } from "../../core/types";
import { mutation } from "../Quote/domain";
import { mutation as notes, notesOf } from "./domain";

test("an invoice has the notes of all that it was made from, if they are shared with invoices", () => {
	const { db, now } = businessNamed("notes");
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

test("a photo that is deleted from a note, or with it, is no longer among the client's files", () => {
	const shop = businessNamed("notes");
	const { db } = shop;
	const [me] = db.all("User");
	const context = { db, me, now: shop.now(), business: shop } as Context;
	const client = db.create("Client", {});
	const library = () =>
		db.where("MediaLibraryItem", "clientId", client.id).map(({ file }) => file.key);
	const attachments = ["before", "after"].map((name) => ({ url: `http://localhost/${name}` }));
	const { note } = notes!.clientCreateNote!(
		{ clientId: client.id, input: { message: "", attachments } },
		context,
	) as Fields;
	expect(library()).toEqual(["before", "after"]);
	const attachmentsToDelete = [note.fileAttachments[0].id];
	const attachmentsToAdd = [{ url: "http://localhost/drawn" }];
	const input = { noteId: note.id, attachmentsToDelete, attachmentsToAdd };
	notes?.clientEditNote?.({ input }, context);
	expect(library()).toEqual(["after", "drawn"]);
	notes?.clientDeleteNote?.({ input: { noteId: note.id } }, context);
	expect(library()).toEqual([]);
});
