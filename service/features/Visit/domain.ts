import type { Records } from "../../core/records";
import type { Domain, Row } from "../../core/types";
import { nameOf } from "../Client/domain";
import { notesOf } from "../Note/domain";
import { visitStatus } from "./status";

const jobOf = (visit: Row, db: Records) => db.need("Job", visit.jobId);

/** A visit without a title of its own is called after its client and job. */
export function titleOf(visit: Row, db: Records): string {
	if (visit.title) return visit.title;
	const job = jobOf(visit, db);
	const client = db.get(job.clientId);
	return [client && nameOf(client), job.title].filter(Boolean).join(" - ");
}

const isLastOpen = (visit: Row, db: Records) =>
	!visit.isComplete &&
	db.where("Visit", "jobId", visit.jobId).every((one) => one === visit || one.isComplete);

export const fields: Domain["fields"] = {
	Visit: {
		title: (visit, _, { db }) => titleOf(visit, db),
		isDefaultTitle: (visit) => !visit.title,
		visitStatus: (visit, _, { now }) => visitStatus(visit, now),
		client: (visit, _, { db }) => db.get(jobOf(visit, db).clientId),
		property: (visit, _, { db }) => db.get(jobOf(visit, db).propertyId),
		actionsUponComplete: (visit, _, { db }) =>
			isLastOpen(visit, db) ? ["CLOSE_JOB", "LEAVE_JOB_OPEN"] : [],
		/** The job's items, in the quantities of this visit where it has its own. */
		lineItems: (visit, { filter }, { db }) =>
			db
				.where("JobLineItem", "jobId", visit.jobId)
				.map((item) => ({ ...item, quantity: visit.quantities?.[item.id] ?? item.quantity }))
				.filter((item) => filter !== "ONLY_NON_ZERO" || item.quantity > 0),
		jobForms: (visit, _, { db }) => (jobOf(visit, db).formIds ?? []).map(db.get),
		jobFormSubmissions: (visit, _, { db }) => db.where("VisitFormSubmission", "visitId", visit.id),
		incompleteJobFormsCount: (visit, _, { db }) => {
			const submissions = db.where("VisitFormSubmission", "visitId", visit.id);
			const done = submissions.filter((submission) => !submission.unansweredRequiredFieldsCount);
			return (jobOf(visit, db).formIds ?? []).length - done.length;
		},
		notes: (visit, args, context) => notesOf(jobOf(visit, context.db), args, context),
	},
};

export const mutation: Domain["mutation"] = {
	visitComplete: ({ visitId, input }, { db, now }) => {
		const completedAt = input?.completedAt ?? now.toISOString();
		return { visit: db.update(db.need("Visit", visitId), { isComplete: true, completedAt }) };
	},
	visitUncomplete: ({ visitId }, { db }) => ({
		visit: db.update(db.need("Visit", visitId), { isComplete: false, completedAt: null }),
	}),
};
