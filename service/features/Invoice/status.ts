import { date } from "../../core/day";
import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { amountsOf } from "../LineItem/money";

/** Sent to the client and not written off. A draft can bear a date long before it is sent. */
export const isOwed = (invoice: Row) => Boolean(invoice.sentAt) && !invoice.isBadDebt;

/** Follows from payments and dates, so that a payment shows everywhere at once. */
export function invoiceStatus(invoice: Row, db: Records, now: Date) {
	if (invoice.isBadDebt) return "BAD_DEBT";
	const { invoiceBalance, paymentsTotal } = amountsOf(db, invoice);
	// Whoever pays on the spot may never be sent one.
	if (!invoice.sentAt) return invoiceBalance <= 0 && paymentsTotal > 0 ? "PAID" : "DRAFT";
	if (invoiceBalance <= 0) return "PAID";
	const today = date(now, 0);
	if (!invoice.dueDate || invoice.dueDate === today) return "AWAITING_PAYMENT";
	return invoice.dueDate < today ? "PAST_DUE" : "SENT_NOT_DUE";
}
