import { mergeCustomFields } from "../../core/customFields";
import { UserError } from "../../core/errors";
import type { Domain } from "../../core/types";

export const mutation: Domain["mutation"] = {
	jobEdit: ({ jobId, input }, { db, now }) => {
		const job = db.getOrThrow("Job", jobId);
		const { customFields, ...changes } = input;
		const { jobNumber } = changes;
		if (jobNumber === null) throw new UserError("jobNumber", "Job number can't be blank");
		if (db.all("Job").some((other) => other !== job && other.jobNumber === jobNumber))
			throw new UserError("jobNumber", "Job number has already been taken");
		const updated = customFields && {
			customFields: mergeCustomFields(db, job.id, "ALL_JOBS", customFields, job.customFields),
		};
		if (changes.instructions !== undefined)
			for (const visit of db.where("Visit", "jobId", jobId))
				if (!visit.isComplete) db.update(visit, { instructions: changes.instructions });
		return { job: db.update(job, { ...changes, ...updated, updatedAt: now.toISOString() }) };
	},
	jobDelete: ({ jobIds }, { db }) => ({
		deletedJobs: jobIds.map((id: string) => {
			// Visits are deleted with their job, and the response lists them.
			const visits = [...db.where("Visit", "jobId", id)];
			return { ...db.remove(db.getOrThrow("Job", id)), visits };
		}),
	}),
};
