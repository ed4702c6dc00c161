import { UserError } from "../../core/errors";
import type { Domain, RootResolver } from "../../core/types";
import { fileUrl } from "../Upload/domain";

/** Stores the signature with the record, and adds it to the record's notes. */
const collect =
	(type: "Job" | "Quote" | "Invoice"): RootResolver =>
	({ input, ...ids }, context) => {
		const { business, db, me, now } = context;
		const name = type.toLowerCase();
		const record = db.getOrThrow(type, ids[`${name}Id`]);
		const [, picture] = /^data:image\/png;base64,(.+)$/.exec(input.rawImage) ?? [];
		if (!picture) throw new UserError("rawImage", "The signature isn't a picture");
		const bytes = Buffer.from(picture, "base64");
		const signature = db.create("Signature", {});
		const key = `${signature.id.replace(/=/g, "")}-signature.png`;
		business.files.set(key, { type: "image/png", bytes });
		const url = fileUrl(key, context);
		db.update(signature, { imageUrl: url });
		const file = db.create("NoteFile", {
			fileName: "signature.png",
			contentType: "image/png",
			fileSize: bytes.length,
			status: "COMPLETE",
			url,
			thumbnailUrl: url,
		});
		db.create(`${type}Note`, {
			ownerId: record.id,
			message: "Signature collected",
			linkedTo: { requests: false, quotes: false, jobs: false, invoices: false },
			createdAt: now.toISOString(),
			createdById: me.id,
			fileAttachments: [file],
		});
		const all = [...(record.signatures ?? []), signature];
		return { [name]: db.update(record, type === "Quote" ? { signature } : { signatures: all }) };
	};

export const mutation: Domain["mutation"] = {
	jobCollectSignature: collect("Job"),
	quoteCollectSignature: collect("Quote"),
	invoiceCollectSignature: collect("Invoice"),
};
