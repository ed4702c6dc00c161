import { UserError } from "../../core/errors";
import type { Context, Domain } from "../../core/types";
import { fileUrl, uploadedFile } from "../Upload/files";

/** The uploaded receipt. Fails if the file is missing, since nobody could open such a receipt. */
function findReceipt(url: string, context: Context) {
	const file = uploadedFile(url, context);
	if (!context.business.files.has(file.key))
		throw new UserError(["input", "receiptUrl"], "The receipt has not arrived");
	return file;
}

export const fields: Domain["fields"] = {
	Expense: {
		receipt: ({ receipt }, _, context) => {
			if (!receipt) return null;
			const url = fileUrl(receipt.key, context);
			const thumbnailUrl = receipt.contentType.startsWith("image/") ? url : null;
			return { ...receipt, url, thumbnailUrl };
		},
	},
};

export const mutation: Domain["mutation"] = {
	expenseCreate: ({ input }, context) => {
		const { db, me, now } = context;
		const { receiptUrl, ...expenseFields } = input;
		if (!expenseFields.title.trim())
			throw new UserError(["input", "title"], "Title can't be blank");
		// Fails if the job was deleted.
		if (expenseFields.linkedJobId) db.getOrThrow("Job", expenseFields.linkedJobId);
		const expense = db.create("Expense", {
			...expenseFields,
			receipt: receiptUrl ? findReceipt(receiptUrl, context) : null,
			createdById: me.id,
			createdAt: now.toISOString(),
		});
		return { expense };
	},
};
