import { selectNewest } from "../../core/page";
import type { Context, Domain, Row, TypeField } from "../../core/types";
import { nameOf } from "../Client/domain";
import { amountsOf, costOf, lineItemsOf, sum } from "../LineItem/money";
import { notesOf } from "../Note/domain";
import { visitStatus } from "../Visit/status";
import { agreedOf, invoiceCreateFromJob, invoicesOf, isVisitDue } from "./invoicing";
import { isBilled, jobStatus } from "./status";

const visitsOf = (job: Row, { db }: Context) => db.where("Visit", "jobId", job.id);
const group =
	(...statuses: string[]): TypeField =>
	(job, _, context) =>
		visitsOf(job, context)
			.filter((visit) => statuses.includes(visitStatus(visit, context.now)))
			.sort((one, other) => String(one.startAt).localeCompare(String(other.startAt)));
const bound =
	(field: "startAt" | "endAt", which: 0 | -1): TypeField =>
	(job, _, context) =>
		visitsOf(job, context)
			.flatMap((visit) => visit[field] ?? [])
			.sort()
			.at(which) ?? null;

/** The amounts of the current line items, since some may have been added after the payment schedule was agreed on. */
function amountsOfSchedule({ id }: Row, { db }: Context) {
	const [job] = db.where("Job", "progressInvoicingScheduleId", id);
	if (job) return agreedOf(job, { db });
	const [quote] = db.where("Quote", "progressInvoicingScheduleId", id);
	return quote && amountsOf(db, quote);
}

export const fields: Domain["fields"] = {
	ProgressInvoicingSchedule: {
		totalAmount: (schedule, _, context) => amountsOfSchedule(schedule, context)?.total,
		taxAmount: (schedule, _, context) => amountsOfSchedule(schedule, context)?.taxAmount,
		discountAmount: (schedule, _, context) => amountsOfSchedule(schedule, context)?.discountAmount,
	},
	Job: {
		jobStatus: (job, _, { db, now }) => jobStatus(job, db, now),
		total: (job, _, { db }) => sum(lineItemsOf(db, job).map(costOf)),
		startAt: bound("startAt", 0),
		endAt: bound("endAt", -1),
		forms: (job, _, { db }) => (job.formIds ?? []).map(db.get),
		totalVisits: (job, _, context) => visitsOf(job, context),
		lateVisits: group("LATE"),
		todayVisits: group("TODAY", "ACTIVE"),
		unscheduledVisits: group("UNSCHEDULED"),
		upcomingVisits: group("UPCOMING"),
		completeVisits: group("COMPLETED"),
		visitsInfo: (job, _, context) => {
			const open = visitsOf(job, context).filter((visit) => !visit.isComplete);
			const past = open.filter((visit) => visitStatus(visit, context.now) === "LATE").length;
			return { pastCount: past, futureCount: open.length - past, incompleteTotal: open.length };
		},
		visitSchedule: (job, args, context) => ({
			startDate: bound("startAt", 0)(job, args, context),
			recurrenceSchedule: job.recurrenceSchedule,
		}),
		invoices: (job, _, context) => invoicesOf(job, context),
		paymentRecords: (job, _, { db }) =>
			invoicesOf(job, { db }).flatMap(({ id }) => db.where("PaymentRecord", "invoiceId", id)),
		notes: notesOf,
	},
};

export const query: Domain["query"] = {
	jobs: (args, context) => selectNewest([...context.db.all("Job")].reverse(), args, context),
};

export const filters: Domain["filters"] = {
	Job: {
		status: (job, wanted, { db, now }) =>
			wanted === "active" ? !job.isArchived : jobStatus(job, db, now) === wanted,
		onlyInvoiceable: (job, wanted, { db, now }) =>
			!wanted ||
			(lineItemsOf(db, job).length > 0 &&
				(job.billingType === "VISIT_BASED"
					? !job.isInvoiced && db.where("Visit", "jobId", job.id).some(isVisitDue)
					: !isBilled(job, db, now))),
	},
	Visit: {
		status: (visit, wanted, { now }) => visitStatus(visit, now) === wanted,
		onlyRelevantToBillingPeriod: (visit, wanted) => !wanted || isVisitDue(visit),
	},
};
export const search: Domain["search"] = {
	Job: ({ clientId, title, jobNumber }, { db }) => {
		const client = db.get(clientId);
		return `${client && nameOf(client)} ${title} #${jobNumber}`;
	},
};

export const mutation: Domain["mutation"] = {
	invoiceCreateFromJob,
	jobClose: ({ jobId, input }, context) => {
		const { db, now } = context;
		const job = db.need("Job", jobId);
		const completedAt = now.toISOString();
		const open = visitsOf(job, context).filter((visit) => !visit.isComplete);
		const keepsPast = input.modifyIncompleteVisitsBy === "COMPLETE_PAST_DESTROY_FUTURE";
		for (const visit of open)
			if (keepsPast && visitStatus(visit, now) === "LATE")
				db.update(visit, { isComplete: true, completedAt });
			else db.remove(visit);
		return { job: db.update(job, { isArchived: true, completedAt, updatedAt: completedAt }) };
	},
	jobReopen: ({ jobId }, { db, now }) => {
		const changes = { isArchived: false, completedAt: null, updatedAt: now.toISOString() };
		return { job: db.update(db.need("Job", jobId), changes) };
	},
};

/** Deletes a job's visits with the job. If an invoice is deleted, its visits and jobs are due again. */
export const onChange: Domain["onChange"] = ({ kind, record }, { db }) => {
	if (kind !== "removed") return;
	if (record.__typename === "Job")
		for (const visit of [...db.where("Visit", "jobId", record.id)]) db.remove(visit);
	if (record.__typename !== "Invoice") return;
	for (const visit of [...db.where("Visit", "invoiceId", record.id)])
		db.update(visit, { invoiceId: null });
	for (const id of record.jobIds ?? []) {
		const job = db.get(id);
		if (job) db.update(job, { isInvoiced: false });
	}
};
