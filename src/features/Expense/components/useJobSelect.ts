import { useFormContext, useWatch } from "react-hook-form";
import type { ActiveJob } from "@/features/Job";
import type { ExpenseValues } from "./expenseValues";

/** The picked job is a form field, so that the draft restores it. */
export function useJobSelect({ fieldName }: { fieldName: "linkedJob" }) {
	const { setValue } = useFormContext<ExpenseValues>();
	const selectedJob = useWatch<ExpenseValues, "linkedJob">({ name: fieldName });
	const setSelectedJob = (job: ActiveJob | undefined) =>
		setValue(fieldName, job, { shouldDirty: true });
	return {
		selectedJob,
		setSelectedJob,
		onJobSelectCallback: ({ job }: { job: ActiveJob }) => setSelectedJob(job),
	};
}
