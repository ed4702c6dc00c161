import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { hasOnePrice, isBilledByVisit } from "../Job/billingTerms";
import { isAllBilled, isPlannedAfterBill, needsInvoice } from "../Job/dueWork";
import { costOf } from "../LineItem/amounts";
import { billableItemsOfVisit } from "./visitLineItems";

/** The actions that the app offers after the visit was completed. */
export function actionsUponComplete(visit: Row, db: Records): string[] {
	const job = db.getOrThrow("Job", visit.jobId);
	const otherVisits = db.where("Visit", "jobId", job.id).filter((other) => other !== visit);
	const isLastVisit = !job.isAsNeeded && otherVisits.every(({ isComplete }) => isComplete);
	return isLastVisit
		? actionsForLastVisit(visit, otherVisits, db)
		: actionsForEarlierVisit(visit, job, db);
}

/** Only a job that is billed by visit asks about an invoice before its last one. */
function actionsForEarlierVisit(visit: Row, job: Row, db: Records): string[] {
	const isBilledAfterVisit =
		isBilledByVisit(job) && job.invoiceSchedule?.billingFrequency === "PER_VISIT";
	return isBilledAfterVisit && needsInvoice(visit, db) ? ["INVOICE_NOW", "INVOICE_LATER"] : [];
}

function actionsForLastVisit(visit: Row, otherVisits: readonly Row[], db: Records): string[] {
	const job = db.getOrThrow("Job", visit.jobId);
	if (isInvoiceDue(visit, otherVisits, db))
		return ["CLOSE_JOB_INVOICE_NOW", "CLOSE_JOB_INVOICE_LATER", "LEAVE_JOB_OPEN"];
	// It may be next year's service, or the repair of this one's.
	const mayBeDueAgain =
		isPlannedAfterBill(visit, db) &&
		job.invoiceSchedule?.billingFrequency === "ON_COMPLETION" &&
		hasOnePrice(job) &&
		billableItemsOfVisit(visit, db).some(costOf);
	const actions = ["CLOSE_JOB", "LEAVE_JOB_OPEN"];
	return mayBeDueAgain ? ["CLOSE_JOB_INVOICE_NOW", ...actions] : actions;
}

/** Whether the job's last visit has to be invoiced now, by the terms of the job. */
function isInvoiceDue(visit: Row, otherVisits: readonly Row[], db: Records): boolean {
	const job = db.getOrThrow("Job", visit.jobId);
	const isUnbilled = isBilledByVisit(job)
		? needsInvoice(visit, db)
		: !isAllBilled(job, { db }) && !visit.invoiceId;
	if (!isUnbilled) return false;
	switch (job.invoiceSchedule?.billingFrequency) {
		case "PER_VISIT":
			return true;
		case "ON_COMPLETION": {
			// The job is only closed with this invoice if nothing else is left to bill.
			if (job.progressInvoicingScheduleId) return false;
			return !isBilledByVisit(job) || !otherVisits.some((other) => needsInvoice(other, db));
		}
		default:
			return false;
	}
}
