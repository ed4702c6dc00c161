import { inTimeZoneOf, monthOf } from "../../core/dates";
import type { Records } from "../../core/records";
import type { Row } from "../../core/types";
import { isBilledByVisit, isMonthly } from "../Job/billingTerms";
import { costOf, lineItemsOf, roundToCents, sum } from "../LineItem/amounts";
import { billableItemsOfVisit, extraItemsOfVisit } from "../Visit/visitLineItems";

/** The job's visits that share one price: all of them, or those of the same month if the job is billed monthly. */
function visitsWithSamePrice(visit: Row, job: Row, db: Records, now: Date): Row[] {
	const visits = db.where("Visit", "jobId", job.id);
	if (!isMonthly(job)) return visits;
	const { start, end } = monthOf(inTimeZoneOf(now, visit.startAt));
	return visits.filter(({ startAt }) => startAt >= start && startAt < end);
}

/** A scheduled visit's own price, or its share of the job's or the month's price with what was added to it. */
function worthOf(visit: Row, db: Records, now: Date): number {
	const job = db.getOrThrow("Job", visit.jobId);
	if (isBilledByVisit(job)) return sum(billableItemsOfVisit(visit, db).map(costOf));
	const visits = visitsWithSamePrice(visit, job, db, now);
	const price = sum(lineItemsOf(db, job).map(costOf));
	// The running total is rounded, so that the shares add up to the cent.
	const worthOfFirst = (visitCount: number) => roundToCents((price * visitCount) / visits.length);
	const index = visits.indexOf(visit);
	const share = worthOfFirst(index + 1) - worthOfFirst(index);
	return sum([share, ...extraItemsOfVisit(visit, db).map(costOf)]);
}

export const worthOfVisits = (db: Records, visits: readonly Row[], now: Date): number =>
	sum(visits.map((visit) => worthOf(visit, db, now)));
