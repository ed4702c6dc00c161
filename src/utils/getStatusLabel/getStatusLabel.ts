import type { IntlShape, MessageDescriptor } from "react-intl";
import {
	InvoiceStatusTypeEnum as Invoice,
	JobStatusTypeEnum as Job,
	QuoteStatusTypeEnum as Quote,
	RequestStatusTypeEnum as Request,
	VisitStatusTypeEnum as Visit,
} from "@/graphql/enums";
import { messages } from "./messages";

/** The tones of the kit's status labels. */
type Tone = "success" | "informative" | "warning" | "critical" | "inactive";

/** No statuses of the service, but shown like them. */
export const CLIENT_STATUS = { LEAD: "Lead" } as const;
export const SALE_STATUS = { REFUNDED: "Refunded" } as const;

/**
 * The first row with a status decides its label, since record types share values. Jobs and visits have different ones,
 * and texts of their own, since they have another gender in Spanish.
 */
const labels: [statuses: string[], message: MessageDescriptor, tone: Tone][] = [
	[[CLIENT_STATUS.LEAD], messages.statusClientLead, "informative"],
	[[Invoice.AWAITING_PAYMENT], messages.statusAwaitingPayment, "informative"],
	[[Invoice.BAD_DEBT], messages.statusBadDebt, "critical"],
	[[Invoice.DRAFT, Quote.DRAFT], messages.statusDraft, "inactive"],
	[[Invoice.PAID], messages.statusPaid, "success"],
	[[SALE_STATUS.REFUNDED], messages.statusRefunded, "informative"],
	[[Invoice.PAST_DUE], messages.statusPastDue, "critical"],
	[[Invoice.SENT_NOT_DUE], messages.statusSentNotDue, "informative"],
	[[Job.ACTIVE], messages.statusActive, "informative"],
	[[Visit.ACTIVE], messages.visitActive, "informative"],
	[[Job.ACTION_REQUIRED], messages.statusActionRequired, "warning"],
	[[Job.TODAY, Request.TODAY, Visit.TODAY], messages.statusToday, "informative"],
	[[Job.ARCHIVED, Quote.ARCHIVED, Request.ARCHIVED], messages.statusArchived, "inactive"],
	[[Job.LATE], messages.statusLate, "critical"],
	[[Visit.LATE], messages.visitLate, "critical"],
	[[Job.REQUIRES_INVOICING], messages.statusRequiresInvoicing, "warning"],
	[[Job.UNSCHEDULED, Visit.UNSCHEDULED], messages.statusUnscheduled, "warning"],
	[[Job.UPCOMING], messages.statusUpcoming, "informative"],
	[[Visit.UPCOMING, Request.UPCOMING], messages.visitUpcoming, "informative"],
	[[Quote.APPROVED], messages.statusApproved, "success"],
	[[Quote.AWAITING_RESPONSE], messages.statusAwaitingResponse, "warning"],
	[[Quote.CHANGES_REQUESTED], messages.statusChangesRequested, "critical"],
	[[Quote.CONVERTED, Request.CONVERTED], messages.statusConverted, "informative"],
	[[Visit.COMPLETED], messages.statusCompleted, "success"],
	[[Request.NEW], messages.statusNew, "warning"],
	[[Request.ASSESSMENT_COMPLETED, Request.COMPLETED], messages.statusAssesmentCompleted, "warning"],
	[[Request.OVERDUE], messages.statusOverdue, "critical"],
];

/** Texts of their own, since "request" has another gender than "job" and "quote" in Spanish. */
const requestMessages: Partial<Record<string, MessageDescriptor>> = {
	[Request.ARCHIVED]: messages.requestArchived,
	[Request.CONVERTED]: messages.requestConverted,
};

/** The label and the tone of a record's status; undefined for an unknown status. */
export function getStatusLabel(
	status: unknown,
	formatMessage: IntlShape["formatMessage"],
	type?: string,
): { statusLabel: string; statusType: Tone } | undefined {
	const label = labels.find(([statuses]) => statuses.includes(String(status)));
	if (!label) return undefined;
	const [, message, statusType] = label;
	const requestMessage = type === "Request" ? requestMessages[String(status)] : undefined;
	return { statusLabel: formatMessage(requestMessage ?? message), statusType };
}
