import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { visitStatus } from "../Visit/status";

/** Nothing of it is left to bill. Where each visit has its price, that is so once all are on an invoice. */
const isBilled = ({ isInvoiced, billingType }: Row, visits: readonly Row[]): boolean =>
	isInvoiced ||
	(billingType === "VISIT_BASED" &&
		visits.length > 0 &&
		visits.every(({ invoiceId }) => invoiceId));

/** Follows from the job's visits, the most urgent of them first. */
export function jobStatus(job: Row, db: Records, now: Date) {
	const visits = db.where("Visit", "jobId", job.id);
	const isDue = !isBilled(job, visits);
	const isReminded = isDue && job.invoiceSchedule?.billingFrequency === "ON_COMPLETION";
	if (job.isArchived) return isReminded ? "requires_invoicing" : "archived";
	const found = new Set(visits.map((visit) => visitStatus(visit, now)));
	if (found.has("LATE")) return "late";
	if (found.has("TODAY") || found.has("ACTIVE")) return "today";
	if (found.has("UPCOMING")) return "upcoming";
	if (found.has("UNSCHEDULED")) return "unscheduled";
	return visits.length && isDue ? "requires_invoicing" : "action_required";
}
