import { useQuery } from "@apollo/client/react";
import { useAuthorize } from "@/providers/Authorization";
import { ACTIVITY_FEED_COUNT } from "./documents";

const MAX_UNREAD_COUNT = 99;

/** How many entries in the activity feed the user hasn't seen, up to the maximum. */
export function useActivityFeedUnreadCount() {
	const { can } = useAuthorize();
	const { data, refetch } = useQuery(ACTIVITY_FEED_COUNT, { skip: !can("viewActivityFeed") });
	const unreadCount = data?.activityFeedData?.unreadCount ?? 0;
	return { unreadCount: Math.min(unreadCount, MAX_UNREAD_COUNT), refetch };
}
