import type { Change } from "./records";
import type { Row } from "./types";

/** The records that lists of work sort by their last change. */
const WORK_TYPES = new Set(["Request", "Quote", "Job", "Invoice"]);

/** What belongs to such a record, and the fields with the record's id. */
const ownerIdFields: Record<string, string[]> = {
	RequestLineItem: ["requestId"],
	QuoteLineItem: ["quoteId"],
	JobLineItem: ["jobId"],
	InvoiceLineItem: ["invoiceId"],
	PaymentRecord: ["invoiceId", "quoteId"],
	Visit: ["jobId"],
	Assessment: ["requestId"],
};

/** Dates a request, quote, job or invoice when it or a part of it is changed. */
export function setUpdatedAt(
	{ kind, record, recordBefore }: Change,
	get: (id: string) => Row | undefined,
	now: Date,
): void {
	const updatedAt = now.toISOString();
	if (WORK_TYPES.has(record.__typename)) {
		// A mutation or a test may have set the date itself.
		if (kind === "updated" && recordBefore?.updatedAt === record.updatedAt)
			record.updatedAt = updatedAt;
		return;
	}
	for (const field of ownerIdFields[record.__typename] ?? []) {
		const owner = get(record[field]);
		if (owner) owner.updatedAt = updatedAt;
	}
}
