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
	lastClicked: number | null | undefined;
	userId: string | undefined;
	isFlattened: boolean;
}

/** Read: marked so by the service, older than the last visit, or done by the user. */
const isRead = (
	{ isAlreadyRead, performedAt, performedById, type }: ActivityFeedItem,
	{ lastClicked, userId, isFlattened }: Reader,
): boolean =>
	Boolean(isAlreadyRead) ||
	(lastClicked != null && Date.parse(performedAt) < Number(lastClicked)) ||
	(userId !== undefined && String(performedById) === userId) ||
	// The flattened navigation has its own place for requests.
	(isFlattened && type === "request");

/** What happened in the business, in the service's order. */
export function useActivityFeedData() {
	const userId = useUserId();
	const isFlattened = useAuthorize().can("viewFlattenedNav");
	const { data, loading, error, refetch } = useQuery(ALL_ACTIVITY_FEED_QUERY, {
		fetchPolicy: "cache-and-network",
		nextFetchPolicy: "cache-first",
	});
	const feed = data?.activityFeedData;
	const items = useMemo(
		() =>
			feed?.activityFeedNotifications.map((item) => ({
				...item,
				isAlreadyRead: isRead(item, { lastClicked: feed.lastClicked, userId, isFlattened }),
			})),
		[feed, userId, isFlattened],
	);
	return { items, loading, error, refetch };
}
