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

/** Fetches the job, with what the person may see of it, and keeps it up to date. */
export function JobViewLoader() {
	const { jobId = "", screen }: Partial<ParamsOf<"JobView">> = useParams("JobView");
	const query = useJobQuery(jobId);
	const view = useRecordScreen({ id: jobId, record: query.data?.job, ...query });
	const job = view.record;
	const isLoading = useLatest(query.loading);
	// The way from a saved job ends here, where it is fetched anew.
	useFocusEffect(
		useCallback(() => {
			if (!isLoading.current) profileFlow("JOB_SAVE", "refetch_job");
		}, []),
	);
	useHardwareBackButton();

	return (
		<>
			<NavigationHeader
				action={<ClientContactOptions clientNumbers={getClientPhones(job?.client.phones)} />}
			/>
			{job && !view.isDeleting ? <FollowSchedule job={job} /> : null}
			<JobView
				jobId={jobId}
				view={view}
				screen={screen}
				jobFormsEnabled={query.data?.account?.jobFormsSettings?.enabled ?? false}
			/>
		</>
	);
}

/** One that runs all year is touched by every change in the company: only the job in front follows them. */
const FollowSchedule = ({ job }: { job: Job }) => (useIsFocused() ? <Follow {...job} /> : null);

function Follow({ id, startAt, endAt }: Job) {
	const [now] = useState(() => new Date());
	useScheduledItemsSubscription({
		startAt: startAt ? new Date(startAt) : now,
		endAt: endAt ? new Date(endAt) : now,
		// While a query refetches itself it hides what is written meanwhile, such as the status of a closed job.
		refetch: useFreshJob(id),
	});
	return null;
}
