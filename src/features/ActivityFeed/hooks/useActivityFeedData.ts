import { useQuery } from "@apollo/client/react";
import { useMemo } from "react";
import { useAuthorize } from "@/providers/Authorization";
import { useUserId } from "@/providers/User";
import { ALL_ACTIVITY_FEED_QUERY } from "./documents";
import type { ActivityFeedNotificationsQueryQuery } from "./documents.generated";

export type ActivityFeedItem = NonNullable<
	ActivityFeedNotificationsQueryQuery["activityFeedData"]
>["activityFeedNotifications"][number];

interface Reader {
	/** When the user last saw the feed, in ms. */
	lastClicked: number | null | undefined;
	userId: string | undefined;
	hasFlattenedTabs: boolean;
}

/** Read is what the service marks so, what is older than the last visit, and what the user did. */
function isRead(
	item: ActivityFeedItem,
	{ lastClicked, userId, hasFlattenedTabs }: Reader,
): boolean {
	if (item.isAlreadyRead) return true;
	const wasSeen = lastClicked != null && Date.parse(item.performedAt) < Number(lastClicked);
	const isOwnAction = userId !== undefined && String(item.performedById) === userId;
	// The flattened tabs have their own place for requests.
	const isShownElsewhere = hasFlattenedTabs && item.type === "request";
	return wasSeen || isOwnAction || isShownElsewhere;
}

/** What happened in the business, in the service's order. */
export function useActivityFeedData() {
	const userId = useUserId();
	const { can } = useAuthorize();
	const hasFlattenedTabs = can("viewFlattenedNav");
	const { data, loading, error, refetch } = useQuery(ALL_ACTIVITY_FEED_QUERY, {
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const feed = data?.activityFeedData;
	const items = useMemo(
		() =>
			feed?.activityFeedNotifications.map((item) => ({
				...item,
				isAlreadyRead: isRead(item, { lastClicked: feed.lastClicked, userId, hasFlattenedTabs }),
			})),
		[feed, userId, hasFlattenedTabs],
	);
	return { items, loading, error, refetch };
}
