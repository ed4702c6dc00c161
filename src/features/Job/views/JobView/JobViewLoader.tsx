import { useFocusEffect, useIsFocused } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { NavigationHeader } from "@/components/NavigationHeader";
import { ClientContactOptions, getClientPhones } from "@/features/Client";
import { useHardwareBackButton } from "@/hooks/useHardwareBackButton";
import { useRecordScreen } from "@/hooks/useRecordScreen";
import { useScheduledItemsSubscription } from "@/hooks/useScheduledItemsSubscription";
import { type ParamsOf, useParams } from "@/navigation/routes";
import { profileFlow } from "@/utils/profiling";
import { useLatest } from "@/utils/useLatest";
import { type Job, useFreshJob, useJobQuery } from "../../hooks";
import { JobView } from "./JobView";

/** Loads the parts of the job that the user may see, and keeps them up to date. */
export function JobViewLoader() {
	const { jobId = "", screen }: Partial<ParamsOf<"JobView">> = useParams("JobView");
	const query = useJobQuery(jobId);
	const view = useRecordScreen({ id: jobId, record: query.data?.job, ...query });
	const job = view.record;
	const isLoadingRef = useLatest(query.loading);
	// The last step in the profile of a save: this screen refetches the job.
	useFocusEffect(
		useCallback(() => {
			if (!isLoadingRef.current) profileFlow("JOB_SAVE", "refetch_job");
		}, []),
	);
	useHardwareBackButton();

	return (
		<>
			<NavigationHeader
				action={<ClientContactOptions clientNumbers={getClientPhones(job?.client.phones)} />}
			/>
			{job && !view.isDeleting ? <JobUpdates job={job} /> : null}
			<JobView
				jobId={jobId}
				view={view}
				screen={screen}
				jobFormsEnabled={query.data?.account?.jobFormsSettings?.enabled ?? false}
			/>
		</>
	);
}

/** Only the focused screen follows the schedule: a job that runs all year is affected by every change. */
function JobUpdates({ job }: { job: Job }) {
	const isFocused = useIsFocused();
	return isFocused ? <ScheduleSubscription job={job} /> : null;
}

function ScheduleSubscription({ job: { id, startAt, endAt } }: { job: Job }) {
	const [now] = useState(() => new Date());
	const fetchJob = useFreshJob(id);
	useScheduledItemsSubscription({
		startAt: startAt ? new Date(startAt) : now,
		endAt: endAt ? new Date(endAt) : now,
		// A query's own `refetch` hides cache updates until it ends, such as the new status of a closed job.
		refetch: fetchJob,
	});
	return null;
}
