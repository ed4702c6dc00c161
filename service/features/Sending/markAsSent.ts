import { idOf } from "../../core/records";
import type { Context, Fields, Row } from "../../core/types";
import { datesOfIssue } from "../Invoice/status";

/** What changes in a quote that is sent. Once its client has approved it, it stays approved. */
function changesOfSentQuote({ quoteStatus }: Row, sentAt: string): Fields {
	const changes = { sentAt, updatedAt: sentAt };
	if (quoteStatus === "APPROVED" || quoteStatus === "CONVERTED") return changes;
	return { ...changes, quoteStatus: "AWAITING_RESPONSE", transitionedAt: sentAt };
}

/** What changes in a record that is sent with a message of this type, if anything does. */
function changesOfSentRecord(type: string, record: Row, { me, now }: Context): Fields | undefined {
	const sentAt = now.toISOString();
	switch (type) {
		case "ASSESSMENT_BOOKED": {
			const id = idOf("BookingConfirmation", record.id);
			return { bookingConfirmation: { id, createdAt: sentAt } };
		}
		case "INVOICE_SENT":
			return { sentAt, updatedAt: sentAt, ...datesOfIssue(record, now) };
		case "QUOTE_SENT":
			return changesOfSentQuote(record, sentAt);
		case "JOB_BOOKING_CONFIRMATION":
			return { bookingConfirmationSentAt: sentAt };
		case "BALANCE_ADJUSTMENT_RECEIPT_SENT":
			return { receiptSentAt: sentAt };
		case "JOB_FORM_SENT":
			return { sentOn: sentAt, sentById: me.id };
		default:
			return undefined;
	}
}

/** Updates the record that was sent. */
export function markAsSent(type: string, recordId: string, context: Context): void {
	const record = context.db.get(recordId);
	const changes = record && changesOfSentRecord(type, record, context);
	if (changes) context.db.update(record, changes);
}
