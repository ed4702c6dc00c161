import { format } from "date-fns";
import { inTimeZoneOf } from "../../core/dates";
import type { Context, Row } from "../../core/types";
import { clientNameOf } from "../Client/domain";
import { dueDateOf, invoiceStatus } from "../Invoice/status";
import { amountsOf, formatMoney } from "../LineItem/amounts";
import { isRefundedSale, isWalkIn } from "../PointOfSale/domain";
import { companyNameOf } from "./companyName";
import { dateInWords } from "./dateInWords";
import { portalUrl } from "./portalUrl";

interface Wording {
	subject: string;
	/** What the message says between its greeting and its signature. */
	text: string;
}

const receiptWording = (company: string): Wording => ({
	subject: `Receipt from ${company}`,
	text: "Thank you for your payment. Here is your receipt.",
});

function invoiceWording(invoice: Row, company: string, { db, now }: Context): Wording {
	if (invoiceStatus(invoice, db, now) === "PAID" || isRefundedSale(invoice, db))
		return receiptWording(company);
	const balance = formatMoney(amountsOf(db, invoice).invoiceBalance, db);
	const dueDate = dueDateOf(invoice, now);
	const balanceWithDate = dueDate ? `${balance}, due ${dateInWords(dueDate)}` : balance;
	return {
		subject: `Invoice from ${company}`,
		text: `Thank you for having us. Here is your invoice for ${balanceWithDate}.`,
	};
}

/** The job's next visit that has a time and isn't over. */
function nextVisitOf(jobId: string, { db, now }: Context): Row | undefined {
	const [nextVisit] = db
		.where("Visit", "jobId", jobId)
		.filter(({ isComplete, endAt }) => !isComplete && endAt >= now.toISOString())
		.sort((one, other) => one.startAt.localeCompare(other.startAt));
	return nextVisit;
}

/**
 * "booked for Thursday, December 31 at 7:30 PM, 12 Elm Street": when an appointment is, and where its job or request
 * is. Just "booked" if it has no time yet.
 */
function bookingInWords(
	appointment: Row | undefined,
	jobOrRequest: Row | undefined,
	{ db, now }: Context,
): string {
	if (!appointment?.startAt) return "booked";
	const pattern = appointment.allDay ? "EEEE, MMMM d" : "EEEE, MMMM d 'at' h:mm a";
	const time = format(inTimeZoneOf(now, appointment.startAt), pattern);
	const street = db.get(jobOrRequest?.propertyId)?.address?.street;
	return `booked for ${[time, street].filter(Boolean).join(", ")}`;
}

function wordingFor(type: string, recordId: string, context: Context): Wording {
	const { db } = context;
	const company = companyNameOf(db);
	switch (type) {
		case "INVOICE_SENT":
			return invoiceWording(db.getOrThrow("Invoice", recordId), company, context);
		case "QUOTE_SENT":
			return {
				subject: `Quote from ${company}`,
				text: "Thank you for asking us. Here is your quote; you can approve it online.",
			};
		case "JOB_BOOKING_CONFIRMATION": {
			const booking = bookingInWords(nextVisitOf(recordId, context), db.get(recordId), context);
			return { subject: `Your booking with ${company}`, text: `Your visit is ${booking}.` };
		}
		case "ASSESSMENT_BOOKED": {
			const assessment = db.get(recordId);
			const booking = bookingInWords(assessment, db.get(assessment?.requestId), context);
			return { subject: `Your assessment with ${company}`, text: `Your assessment is ${booking}.` };
		}
		case "JOB_FORM_SENT":
			return {
				subject: `A form from ${company}`,
				text: "Here is the form that we filled in.",
			};
		case "BALANCE_ADJUSTMENT_RECEIPT_SENT":
			return receiptWording(company);
		default:
			return { subject: "", text: "" };
	}
}

function greetingFor(client: Row | undefined): string {
	if (!client || isWalkIn(client)) return "Hi there,";
	return `Hi ${client.firstName || clientNameOf(client)},`;
}

/** The pages for the client, by the type of the message that links to them. */
const portalPages = { QUOTE_SENT: "quotes", INVOICE_SENT: "invoices" } as const;

/** The subject and the message with which the app's form for sending a record begins. */
export function defaultMessage(type: string, recordId: string, context: Context) {
	const { db, me } = context;
	const record = db.get(recordId);
	const client = db.get(record?.clientId ?? db.get(record?.requestId)?.clientId);
	const { subject, text } = wordingFor(type, recordId, context);
	const page = portalPages[type as keyof typeof portalPages];
	const link = page && record && portalUrl(page, record.id, context);
	const paragraphs = [greetingFor(client), text, link, me.name.full];
	return { subject, message: paragraphs.filter(Boolean).join("\n\n") };
}
