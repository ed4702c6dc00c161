import { useMemo, useRef, useState } from "react";
import { useIntl } from "react-intl";
import type { ListItemProps } from "@/components/List";
import { useModalTitle } from "@/components/NavigationHeader";
import {
	getStatusForWorkList,
	joinSecondaryTextArray,
	renderSecondaryContent,
	useSearchData,
} from "@/features/WorkList";
import { navigateBack, useParams } from "@/navigation/routes";
import { useLatest } from "@/utils/useLatest";
import { ACTIVE_JOBS_QUERY, ACTIVE_JOBS_SEARCH_QUERY, type ActiveJob } from "./documents";
import { JobSearch } from "./JobSearch";
import { messages } from "./messages";

/** What both queries return. */
interface ActiveJobsResult {
	jobs?: { nodes: ActiveJob[] };
}

/** Lets another screen select a job that isn't archived. */
export function JobSearchLoader() {
	const { formatMessage } = useIntl();
	const { callback } = useParams("JobSearch");
	useModalTitle(formatMessage(messages.selectJob));

	const [inputValue, setInputValue] = useState("");
	const [searchTerm, setSearchTerm] = useState("");
	const { data, loadingInitialContent, error, refetch } = useSearchData({
		searchTerm,
		query: ACTIVE_JOBS_QUERY,
		searchQuery: ACTIVE_JOBS_SEARCH_QUERY,
	});

	// Ignores a second tap while the list is closing.
	const isJobSelected = useRef(false);
	const latestSelectJobRef = useLatest((job: ActiveJob) => {
		if (isJobSelected.current) return;
		isJobSelected.current = true;
		callback?.({ job });
		navigateBack();
	});
	const result = data as ActiveJobsResult | undefined;
	const jobs = result?.jobs?.nodes;
	const items = useMemo(
		() =>
			(jobs ?? []).map(
				(job): ListItemProps => ({
					id: job.id,
					primaryText: job.client.name,
					firstColumn: { iconName: "job" },
					content: {
						data: {
							secondaryText: joinSecondaryTextArray([
								job.title || `#${job.jobNumber}`,
								job.property?.address.street1,
							]),
						},
						render: renderSecondaryContent,
					},
					onPress: () => latestSelectJobRef.current(job),
				}),
			),
		[jobs],
	);
	return (
		<JobSearch
			items={items}
			status={getStatusForWorkList(loadingInitialContent, error)}
			error={error}
			refetch={refetch}
			inputValue={inputValue}
			handleChange={setInputValue}
			searchTerm={searchTerm}
			performSearch={setSearchTerm}
		/>
	);
}
