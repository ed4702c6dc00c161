import { businessNamed } from "../../core/business";
import type { Context, Fields, Row } from "../../core/types";
import { mutation as quoteMutations } from "../Quote/domain";
import { mutation as noteMutations, notesOf } from "./domain";

test("an invoice has the notes of all that it was made from, if they are shared with invoices", () => {
	const { db, now } = businessNamed("notes");
	const context = { db, now: now() } as Context;
	const client = db.create("Client", {});
	const madeForClient = { clientId: client.id };
	const request = db.create("Request", madeForClient);
	const quote = db.create("Quote", { ...madeForClient, requestId: request.id });
	const job = db.create("Job", { ...madeForClient, quoteId: quote.id });
	for (const owner of [client, request, quote, job])
		for (const invoices of [true, false])
			db.create(`${owner.__typename}Note`, {
				ownerId: owner.id,
				message: owner.__typename,
				linkedTo: { invoices },
			});
	const messagesOn = (invoice: Row) =>
		notesOf(invoice, {}, context)
			.map(({ message }) => message)
			.sort();

	const invoiceOfJob = db.create("Invoice", { ...madeForClient, jobIds: [job.id] });
	expect(messagesOn(invoiceOfJob)).toEqual(["Client", "Job", "Quote", "Request"]);
	quoteMutations?.invoiceCreateFromQuote?.({ input: { quoteId: quote.id } }, context);
	expect(messagesOn(db.all("Invoice").at(-1) as Row)).toEqual(["Client", "Quote", "Request"]);
});

test("a photo that is deleted from a note, or with it, is no longer among the client's files", () => {
	const business = businessNamed("notes");
	const { db } = business;
	const [me] = db.all("User");
	const context = { db, me, now: business.now(), business } as Context;
	const client = db.create("Client", {});
	const mediaLibraryKeys = () =>
		db.where("MediaLibraryItem", "clientId", client.id).map(({ file }) => file.key);
	const attachments = ["before", "after"].map((name) => ({ url: `http://localhost/${name}` }));
	const { note } = noteMutations!.clientCreateNote!(
		{ clientId: client.id, input: { message: "", attachments } },
		context,
	) as Fields;
	expect(mediaLibraryKeys()).toEqual(["before", "after"]);
	const attachmentsToDelete = [note.fileAttachments[0].id];
	const attachmentsToAdd = [{ url: "http://localhost/drawn" }];
	const input = { noteId: note.id, attachmentsToDelete, attachmentsToAdd };
	noteMutations?.clientEditNote?.({ input }, context);
	expect(mediaLibraryKeys()).toEqual(["after", "drawn"]);
	noteMutations?.clientDeleteNote?.({ input: { noteId: note.id } }, context);
	expect(mediaLibraryKeys()).toEqual([]);
});
