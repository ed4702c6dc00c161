import { UserError } from "../../core/errors";
import type { Context, Domain, Row } from "../../core/types";
import { fileUrl } from "../Upload/files";

/** Stores the picture, which the app sends as a data URL, and the record of the signature. */
function storeSignature(rawImage: string, context: Context) {
	const [, base64Image] = /^data:image\/png;base64,(.+)$/.exec(rawImage) ?? [];
	if (!base64Image) throw new UserError("rawImage", "The signature isn't a picture");
	const bytes = Buffer.from(base64Image, "base64");
	const signature = context.db.create("Signature", {});
	const key = `${signature.id.replace(/=/g, "")}-signature.png`;
	context.business.files.set(key, { type: "image/png", bytes });
	context.db.update(signature, { imageUrl: fileUrl(key, context) });
	return { signature, fileSize: bytes.length };
}

/** Collects a signature for a record, and adds it to the record's notes. */
function collectSignature(record: Row, rawImage: string, context: Context): Row {
	const { db, me, now } = context;
	const { signature, fileSize } = storeSignature(rawImage, context);
	const file = db.create("NoteFile", {
		fileName: "signature.png",
		contentType: "image/png",
		fileSize,
		status: "COMPLETE",
		url: signature.imageUrl,
		thumbnailUrl: signature.imageUrl,
	});
	db.create(`${record.__typename}Note`, {
		ownerId: record.id,
		message: "Signature collected",
		linkedTo: { requests: false, quotes: false, jobs: false, invoices: false },
		createdAt: now.toISOString(),
		createdById: me.id,
		fileAttachments: [file],
	});
	// A quote has one signature, a job or an invoice may have several.
	if (record.__typename === "Quote") return db.update(record, { signature });
	return db.update(record, { signatures: [...(record.signatures ?? []), signature] });
}

export const mutation: Domain["mutation"] = {
	jobCollectSignature: ({ jobId, input }, context) => ({
		job: collectSignature(context.db.getOrThrow("Job", jobId), input.rawImage, context),
	}),
	quoteCollectSignature: ({ quoteId, input }, context) => ({
		quote: collectSignature(context.db.getOrThrow("Quote", quoteId), input.rawImage, context),
	}),
	invoiceCollectSignature: ({ invoiceId, input }, context) => ({
		invoice: collectSignature(context.db.getOrThrow("Invoice", invoiceId), input.rawImage, context),
	}),
};
