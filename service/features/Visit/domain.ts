import { UserError } from "../../core/errors";
import type { Records } from "../../core/records";
import type { Context, Domain, Row } from "../../core/types";
import { nameOf } from "../Client/domain";
import { draftInvoice, grantAgreed, invoiceCreateFromJob } from "../Job/invoicing";
import { costOf, sum } from "../LineItem/money";
import { notesOf } from "../Note/domain";
import { visitStatus } from "./status";

const jobOf = (visit: Row, db: Records) => db.need("Job", visit.jobId);

/** The title of a visit that has none of its own: client and job. */
export function defaultTitleOf(job: Row, db: Records): string {
	const client = db.get(job.clientId);
	return [client && nameOf(client), job.title].filter(Boolean).join(" - ");
}
export const titleOf = (visit: Row, db: Records): string =>
	visit.title || defaultTitleOf(jobOf(visit, db), db);

/** Whether the job has one price for all visits, and is billed with one invoice. */
export const isBilledWhole = (job: Row) =>
	job.billingType !== "VISIT_BASED" && !job.progressInvoicingScheduleId;

/** The actions that the app offers after the visit was completed. */
function actionsUponComplete(visit: Row, db: Records): string[] {
	const job = jobOf(visit, db);
	const others = db.where("Visit", "jobId", job.id).filter((one) => one !== visit);
	const isLast = others.every(({ isComplete }) => isComplete);
	const isBilled = job.isInvoiced || visit.invoiceId;
	if (!isLast)
		return job.billingType === "VISIT_BASED" && !isBilled ? ["INVOICE_NOW", "INVOICE_LATER"] : [];
	const frequency = job.invoiceSchedule?.billingFrequency;
	// Whether the whole job is billed once this visit has an invoice.
	const billsJob =
		!job.progressInvoicingScheduleId &&
		(job.billingType !== "VISIT_BASED" || others.every(({ invoiceId }) => invoiceId));
	const isDue =
		!isBilled && (frequency === "PER_VISIT" || (frequency === "ON_COMPLETION" && billsJob));
	return isDue
		? ["CLOSE_JOB_INVOICE_NOW", "CLOSE_JOB_INVOICE_LATER", "LEAVE_JOB_OPEN"]
		: ["CLOSE_JOB", "LEAVE_JOB_OPEN"];
}

/** The job's line items, with this visit's own values. */
const itemsOf = (visit: Row, db: Records): Row[] =>
	db
		.where("JobLineItem", "jobId", visit.jobId)
		.map((item) => ({ ...item, ...visit.ownLines?.[item.id] }));

export const fields: Domain["fields"] = {
	Visit: {
		title: (visit, _, { db }) => titleOf(visit, db),
		isDefaultTitle: (visit) => !visit.title,
		visitStatus: (visit, _, { now }) => visitStatus(visit, now),
		client: (visit, _, { db }) => db.get(jobOf(visit, db).clientId),
		property: (visit, _, { db }) => db.get(jobOf(visit, db).propertyId),
		actionsUponComplete: (visit, _, { db }) => actionsUponComplete(visit, db),
		lineItems: (visit, { filter }, { db }) =>
			itemsOf(visit, db).filter((item) => filter !== "ONLY_NON_ZERO" || item.quantity > 0),
		jobForms: (visit, _, { db }) => (jobOf(visit, db).formIds ?? []).map(db.get),
		jobFormSubmissions: (visit, _, { db }) => db.where("Submission", "visitId", visit.id),
		incompleteJobFormsCount: (visit, _, { db }) => {
			const submissions = db.where("Submission", "visitId", visit.id);
			const done = submissions.filter((submission) => !submission.unansweredRequiredFieldsCount);
			return (jobOf(visit, db).formIds ?? []).length - done.length;
		},
		notes: (visit, args, context) => notesOf(jobOf(visit, context.db), args, context),
	},
};

/** Adds the visit to an invoice. If its start has passed, it is marked as completed. */
export function billVisit(visit: Row, invoice: Row, { db, now }: Context) {
	const at = now.toISOString();
	const isDone = visit.isComplete || (visit.startAt && visit.startAt <= at);
	db.update(visit, {
		invoiceId: invoice.id,
		...(isDone && { isComplete: true, completedAt: visit.completedAt ?? at }),
	});
}

export const mutation: Domain["mutation"] = {
	visitComplete: ({ visitId, input }, { db, now }) => {
		const completedAt = input?.completedAt ?? now.toISOString();
		return { visit: db.update(db.need("Visit", visitId), { isComplete: true, completedAt }) };
	},
	visitUncomplete: ({ visitId }, { db }) => ({
		visit: db.update(db.need("Visit", visitId), { isComplete: false, completedAt: null }),
	}),
	visitEdit: ({ visitId, attributes }, { db }) => ({
		visit: db.update(db.need("Visit", visitId), attributes),
	}),
	visitDelete: ({ visitIds }, { db }) => ({
		visits: visitIds.map((id: string) => db.remove(db.need("Visit", id))),
	}),
	visitCreateWaypoint: ({ visitId, input }, { db, me }) => {
		db.need("Visit", visitId);
		db.create("Waypoint", { ...input, visitId, userId: me.id });
	},
	invoiceCreateFromVisits: ({ visitIds }, context) => {
		const { db } = context;
		const visits: Row[] = visitIds.map((id: string) => db.need("Visit", id));
		if (visits.some(({ invoiceId }) => invoiceId))
			throw new UserError("visitIds", "This visit has been invoiced already");
		const items = visits.flatMap((visit) =>
			itemsOf(visit, db)
				.filter(({ quantity }) => quantity)
				.map((item): Row => ({ ...item, date: visit.startAt ?? visit.completedAt })),
		);
		if (!visits[0] || !items.length)
			throw new UserError("visitIds", "There is nothing to invoice on this visit");
		const job = jobOf(visits[0], db);
		if (isBilledWhole(job)) {
			const { invoice } = invoiceCreateFromJob({ jobId: job.id }, context);
			for (const visit of visits) billVisit(visit, invoice, context);
			return { invoice };
		}
		// A percentage discount applies to every invoice, a fixed amount only to the first.
		const isFirst =
			db.get(job.quoteId)?.discount?.type === "Percent" ||
			!db.where("Visit", "jobId", job.id).some(({ invoiceId }) => invoiceId);
		const invoice = draftInvoice(job, context);
		for (const { id, jobId: _, __typename, ...item } of items)
			db.create("InvoiceLineItem", { ...item, invoiceId: invoice.id, jobLineItemId: id });
		grantAgreed(invoice, job, { subtotal: sum(items.map(costOf)), isFirst }, context);
		for (const visit of visits) billVisit(visit, invoice, context);
		return { invoice };
	},
};
