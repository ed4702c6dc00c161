import { at, date } from "../../core/day";
import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { visitStatus } from "../Visit/status";
import { invoicesOf, isMonthly, isVisitDue } from "./invoicing";

/** The start of the latest last day of a month. */
const monthsEnd = (now: Date) =>
	at(now, date(now, 1).endsWith("-01") ? 0 : -Number(date(now, 0).slice(-2)));

/**
 * Whether nothing of the job is waiting to be billed. If each visit has its own price, all visits have to be
 * on an invoice. A monthly invoice is due from the last day of the month on.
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

/** The job's status follows from its visits. The most urgent one decides. */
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
