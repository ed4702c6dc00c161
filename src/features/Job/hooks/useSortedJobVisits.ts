import { useMemo } from "react";
import { sortJobVisits } from "../utils/sortJobVisits";
import type { Job } from "./useJobQuery";

type JobWithVisits = Pick<
	Job,
	"lateVisits" | "todayVisits" | "unscheduledVisits" | "upcomingVisits" | "completeVisits"
>;

/** The visits that were loaded with the job, those that need attention first. */
export function useSortedJobVisits(job: JobWithVisits | null | undefined) {
	return useMemo(
		() =>
			sortJobVisits({
				late: job?.lateVisits?.nodes,
				today: job?.todayVisits?.nodes,
				unscheduled: job?.unscheduledVisits?.nodes,
				upcoming: job?.upcomingVisits?.nodes,
				complete: job?.completeVisits?.nodes,
			}),
		[job],
	);
}
