import { dayOf } from "../../core/dates";
import type { Records } from "../../core/records";
import { selectNewestRecords } from "../../core/select";
import type { Domain, Row } from "../../core/types";
import { notesOf } from "../Note/domain";
import { searchTextOfWork } from "../Search/searchTextOfWork";
import { defaultTitleOf } from "../Visit/domain";

const assessmentOf = (request: Row, db: Records) =>
	db.where("Assessment", "requestId", request.id)[0];

export function requestStatus(request: Row, db: Records, now: Date) {
	if (request.isArchived) return "ARCHIVED";
	if (db.where("Job", "requestId", request.id).length) return "CONVERTED";
	if (db.where("Quote", "requestId", request.id).length) return "CONVERTED";
	const assessment = assessmentOf(request, db);
	if (!assessment) return "NEW";
	if (assessment.isComplete) return "ASSESSMENT_COMPLETED";
	if (!assessment.startAt) return "UNSCHEDULED";
	const today = dayOf(now);
	if ((assessment.endAt ?? assessment.startAt) < today.start) return "OVERDUE";
	return assessment.startAt < today.end ? "TODAY" : "UPCOMING";
}

export const fields: Domain["fields"] = {
	Request: {
		requestStatus: (request, _, { db, now }) => requestStatus(request, db, now),
		assessment: (request, _, { db }) => assessmentOf(request, db),
		notes: notesOf,
	},
	Assessment: {
		title: ({ title, requestId }, _, { db }) =>
			title || defaultTitleOf(db.getOrThrow("Request", requestId), db),
		isDefaultTitle: (assessment) => !assessment.title,
		client: (assessment, _, { db }) => db.get(db.get(assessment.requestId)?.clientId),
		property: (assessment, _, { db }) => db.get(db.get(assessment.requestId)?.propertyId),
	},
};

export const query: Domain["query"] = {
	requests: (args, context) =>
		selectNewestRecords([...context.db.all("Request")].reverse(), args, context),
	bookingConfirmationFeature: () => ({
		id: "Ym9va2luZw==",
		name: "Booking Confirmation",
		available: true,
		enabled: true,
	}),
};

export const filters: Domain["filters"] = {
	Request: {
		status: (request, status, { db, now }) => requestStatus(request, db, now) === status,
	},
};
export const search: Domain["search"] = { Request: searchTextOfWork };

export const mutation: Domain["mutation"] = {
	requestArchive: ({ requestId }, { db }) => ({
		request: db.update(db.getOrThrow("Request", requestId), { isArchived: true }),
	}),
	requestUnarchive: ({ requestId }, { db }) => ({
		request: db.update(db.getOrThrow("Request", requestId), { isArchived: false }),
	}),
	requestDelete: ({ requestId }, { db }) => {
		const request = db.getOrThrow("Request", requestId);
		const assessment = assessmentOf(request, db);
		return { deletedRequest: { ...db.remove(request), assessment } };
	},
	assessmentComplete: ({ assessmentId }, { db, now }) => {
		const assessment = db.getOrThrow("Assessment", assessmentId);
		const completedAt = now.toISOString();
		return { assessment: db.update(assessment, { isComplete: true, completedAt }) };
	},
	assessmentUncomplete: ({ assessmentId }, { db }) => {
		const assessment = db.getOrThrow("Assessment", assessmentId);
		return { assessment: db.update(assessment, { isComplete: false, completedAt: null }) };
	},
	assessmentCreateWaypoint: ({ assessmentId, input }, { db, me }) => {
		db.getOrThrow("Assessment", assessmentId);
		db.create("Waypoint", { ...input, assessmentId, userId: me.id });
	},
};

/** Deletes a request's assessment together with the request. */
export const onChange: Domain["onChange"] = ({ kind, record }, { db }) => {
	if (kind !== "removed" || record.__typename !== "Request") return;
	const assessment = assessmentOf(record, db);
	if (assessment) db.remove(assessment);
};
