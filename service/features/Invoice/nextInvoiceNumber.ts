import type { Records } from "../../core/records";

/** The number for a new invoice, beginning with 1001. */
export function nextInvoiceNumber(db: Records): string {
	const usedNumbers = db.all("Invoice").map(({ invoiceNumber }) => Number(invoiceNumber));
	return String(Math.max(1000, ...usedNumbers) + 1);
}
