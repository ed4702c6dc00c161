import { useFormContext, useWatch } from "react-hook-form";
import type { ActiveJob } from "@/features/Job";
import type { ExpenseValues } from "./expenseValues";

/** The picked job lives in the form's field, so that it comes back with a draft. */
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
