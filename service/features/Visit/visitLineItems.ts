import type { Records } from "../../core/records";
import type { Row } from "../../core/types";

/** The job's line items, or for a finished or billed visit those that the job had then. */
const linesOf = (visit: Row, db: Records): readonly Row[] =>
	visit.keptLines ?? db.where("JobLineItem", "jobId", visit.jobId);

const ownOf = (visit: Row, line: Row): Row => ({ ...line, ...visit.ownLines?.[line.id] });

/** The visit's line items: the job's, with the visit's own values. */
export const lineItemsOfVisit = (visit: Row, db: Records): Row[] =>
	linesOf(visit, db).map((line) => ownOf(visit, line));

const billed = (visit: Row, items: Row[]): Row[] =>
	items
		.filter(({ quantity }) => quantity)
		.map((item) => ({
			...item,
			visitId: visit.id,
			date: visit.startAt ?? visit.completedAt,
		}));

/** What an invoice for this visit bills. */
export const billableItemsOfVisit = (visit: Row, db: Records): Row[] =>
	billed(visit, lineItemsOfVisit(visit, db));

/** Whether all line items were removed from this visit. If its job has none, it gets its price on the invoice. */
export const isEveryItemRemoved = (visit: Row, db: Records): boolean =>
	!billableItemsOfVisit(visit, db).length && linesOf(visit, db).some(({ quantity }) => quantity);

/** What was added to this visit only, on top of the job's price. */
export const extraItemsOfVisit = (visit: Row, db: Records): Row[] =>
	billed(
		visit,
		linesOf(visit, db)
			.filter(({ quantity }) => quantity === 0)
			.map((line) => ownOf(visit, line)),
	);

/** All visits of a job that doesn't repeat share the job's line items. */
export const sharesLineItems = ({ jobType }: Row): boolean => jobType === "ONE_OFF";

/** Called before a job's line items change, since finished and billed visits keep their work and prices. */
export function keepItemsOfFinishedVisits(job: Row, db: Records): void {
	if (sharesLineItems(job)) return;
	const lines = db.where("JobLineItem", "jobId", job.id).map((line) => ({ ...line }));
	for (const visit of [...db.where("Visit", "jobId", job.id)])
		if ((visit.isComplete || visit.invoiceId) && !visit.keptLines)
			db.update(visit, { keptLines: lines });
}
