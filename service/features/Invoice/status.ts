import { date } from "../../core/day";
import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { amountsOf } from "../LineItem/money";

/** Whether the invoice was sent and not written off. Its date doesn't tell, since a draft may have one too. */
export const isOwed = (invoice: Row) => Boolean(invoice.sentAt) && !invoice.isBadDebt;

/** The status is calculated from payments and dates, so that a payment changes it everywhere at once. */
export function invoiceStatus(invoice: Row, db: Records, now: Date) {
	if (invoice.isBadDebt) return "BAD_DEBT";
	const { invoiceBalance, paymentsTotal } = amountsOf(db, invoice);
	// A client who pays on the spot may never be sent the invoice.
	if (!invoice.sentAt) return invoiceBalance <= 0 && paymentsTotal > 0 ? "PAID" : "DRAFT";
	if (invoiceBalance <= 0) return "PAID";
	const today = date(now, 0);
	if (!invoice.dueDate || invoice.dueDate === today) return "AWAITING_PAYMENT";
	return invoice.dueDate < today ? "PAST_DUE" : "SENT_NOT_DUE";
}
