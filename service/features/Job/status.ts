import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { visitStatus } from "../Visit/status";

/** Follows from the job's visits, the most urgent of them first. */
export function jobStatus(job: Row, db: Records, now: Date) {
	const isReminded = job.invoiceSchedule?.billingFrequency === "ON_COMPLETION" && !job.isInvoiced;
	if (job.isArchived) return isReminded ? "requires_invoicing" : "archived";
	const visits = db.where("Visit", "jobId", job.id);
	const found = new Set(visits.map((visit) => visitStatus(visit, now)));
	if (found.has("LATE")) return "late";
	if (found.has("TODAY") || found.has("ACTIVE")) return "today";
	if (found.has("UPCOMING")) return "upcoming";
	if (found.has("UNSCHEDULED")) return "unscheduled";
	return visits.length && !job.isInvoiced ? "requires_invoicing" : "action_required";
}
