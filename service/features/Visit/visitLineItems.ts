import type { Records } from "../../core/records";
import type { Row } from "../../core/types";

/** The job's line items, or for a finished or billed visit those that the job had then. */
const jobItemsOf = (visit: Row, db: Records): readonly Row[] =>
	visit.keptLines ?? db.where("JobLineItem", "jobId", visit.jobId);

/** The job's line item with the values that it has on this visit only. */
const withValuesOfVisit = (item: Row, visit: Row): Row => ({
	...item,
	...visit.ownLines?.[item.id],
});

/** The visit's line items: the job's, with the visit's own values. */
export const lineItemsOfVisit = (visit: Row, db: Records): Row[] =>
	jobItemsOf(visit, db).map((item) => withValuesOfVisit(item, visit));

/** These line items as an invoice bills them: with the visit and its date, and without those that were removed. */
function toBillableItems(items: Row[], visit: Row): Row[] {
	const date = visit.startAt ?? visit.completedAt;
	return items
		.filter(({ quantity }) => quantity)
		.map((item) => ({ ...item, visitId: visit.id, date }));
}

/** What an invoice for this visit bills. */
export const billableItemsOfVisit = (visit: Row, db: Records): Row[] =>
	toBillableItems(lineItemsOfVisit(visit, db), visit);

/** Whether all line items were removed from this visit. If its job has none, it gets its price on the invoice. */
export const isEveryItemRemoved = (visit: Row, db: Records): boolean =>
	!billableItemsOfVisit(visit, db).length && jobItemsOf(visit, db).some(({ quantity }) => quantity);

/** What was added to this visit only, on top of the job's price. On the job it has the quantity 0. */
export function extraItemsOfVisit(visit: Row, db: Records): Row[] {
	const extraItems = jobItemsOf(visit, db)
		.filter(({ quantity }) => quantity === 0)
		.map((item) => withValuesOfVisit(item, visit));
	return toBillableItems(extraItems, visit);
}

/** All visits of a job that doesn't repeat share the job's line items. */
export const sharesLineItems = ({ jobType }: Row): boolean => jobType === "ONE_OFF";

/** Called before a job's line items change, since finished and billed visits keep their work and prices. */
export function keepItemsOfFinishedVisits(job: Row, db: Records): void {
	if (sharesLineItems(job)) return;
	const keptLines = db.where("JobLineItem", "jobId", job.id).map((item) => ({ ...item }));
	for (const visit of db.where("Visit", "jobId", job.id)) {
		const isFinished = visit.isComplete || visit.invoiceId;
		if (isFinished && !visit.keptLines) db.update(visit, { keptLines });
	}
}
