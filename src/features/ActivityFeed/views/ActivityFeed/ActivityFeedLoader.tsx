import { useIntl } from "react-intl";
import { ErrorBanner } from "@/components/LoadAndError";
import { NavigationHeader } from "@/components/NavigationHeader";
import { useActivityFeedData } from "../../hooks/useActivityFeedData";
import { useUpdateActivityFeedLastSeenTime } from "../../hooks/useUpdateActivityFeedLastSeenTime";
import { messages } from "../../messages";
import { ActivityFeed } from "./ActivityFeed";

/** What happened in the business. */
export function ActivityFeedLoader() {
	const { formatMessage } = useIntl();
	const { items, loading, error, refetch } = useActivityFeedData();
	const hasFeedLoaded = items !== undefined && !loading && !error;
	useUpdateActivityFeedLastSeenTime(hasFeedLoaded);
	return (
		<>
			<NavigationHeader title={formatMessage(messages.headerTitle)} />
			<ErrorBanner error={error} onRetry={refetch} />
			<ActivityFeed items={items} loading={loading} />
		</>
	);
}
