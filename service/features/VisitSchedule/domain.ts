import { iso } from "../../core/dates";
import type { Domain } from "../../core/types";
import { defaultTitleOf } from "../Visit/domain";
import { createVisit, scheduleOf } from "./schedule";

export const mutation: Domain["mutation"] = {
	visitCreate: ({ jobId, input }, { db, me }) => {
		const job = db.getOrThrow("Job", jobId);
		// Checks all schedules first, so that either all visits are created or none.
		for (const { schedule } of input.visits) scheduleOf(schedule ?? {});
		// A closed job has something to do again.
		db.update(job, { isArchived: false, completedAt: null });
		return { createdVisits: input.visits.map((visit: object) => createVisit(db, job, visit, me)) };
	},
	visitEditAssignedUsers: ({ visitId, input }, { db }) => ({
		visit: db.update(db.getOrThrow("Visit", visitId), input),
	}),
	visitEditSchedule: ({ id, input }, { db }) => ({
		visit: db.update(db.getOrThrow("Visit", id), scheduleOf(input)),
	}),
};

/** A visit's arrival window has its length from the job, and its time from the visit. */
export const fields: Domain["fields"] = {
	Job: { defaultVisitTitle: (job, _, { db }) => defaultTitleOf(job, db) },
	Visit: {
		arrivalWindow: (visit, _, { db }) => {
			const window = db.get(visit.jobId)?.arrivalWindow;
			if (!window?.duration || !visit.startAt || visit.allDay) return null;
			const lead = window.centeredOnStartTime ? Math.floor(window.duration / 2) : 0;
			return {
				...window,
				id: `${window.id}/${visit.id}`,
				startAt: iso(new Date(+new Date(visit.startAt) - lead * 60_000)),
			};
		},
	},
};
