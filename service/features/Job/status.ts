import { at, date } from "../../core/day";
import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { visitStatus } from "../Visit/status";
import { invoicesOf, isMonthly, isVisitDue } from "./invoicing";

/** The last day of a month that has come last begins at this instant. */
const monthsEnd = (now: Date) =>
	at(now, date(now, 1).endsWith("-01") ? 0 : -Number(date(now, 0).slice(-2)));

/**
 * Nothing of it waits to be billed. Where each visit has its price, that is so once all are on an invoice; a monthly
 * invoice is due from the last day of the month on.
 */
export function isBilled(job: Row, db: Records, now: Date): boolean {
	const isPerVisit = job.billingType === "VISIT_BASED";
	const visits = db.where("Visit", "jobId", job.id);
	if (!isMonthly(job))
		return (
			job.isInvoiced ||
			(isPerVisit && visits.length > 0 && visits.every(({ invoiceId }) => invoiceId))
		);
	const since = monthsEnd(now);
	return isPerVisit
		? !visits.some((visit) => isVisitDue(visit) && visit.completedAt < at(new Date(since), 1))
		: job.createdAt >= since || invoicesOf(job, { db }).some((one) => one.createdAt >= since);
}

/** Follows from the job's visits, the most urgent of them first. */
export function jobStatus(job: Row, db: Records, now: Date) {
	const visits = db.where("Visit", "jobId", job.id);
	const isDue = !isBilled(job, db, now);
	const isReminded =
		isDue && (isMonthly(job) || job.invoiceSchedule?.billingFrequency === "ON_COMPLETION");
	if (job.isArchived) return isReminded ? "requires_invoicing" : "archived";
	const found = new Set(visits.map((visit) => visitStatus(visit, now)));
	if (found.has("LATE")) return "late";
	if (found.has("TODAY") || found.has("ACTIVE")) return "today";
	if (isDue && isMonthly(job)) return "requires_invoicing";
	if (found.has("UPCOMING")) return "upcoming";
	if (found.has("UNSCHEDULED")) return "unscheduled";
	return visits.length && isDue ? "requires_invoicing" : "action_required";
}
