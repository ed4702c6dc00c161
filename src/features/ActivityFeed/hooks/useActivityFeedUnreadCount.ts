import { useQuery } from "@apollo/client/react";
import { useAuthorize } from "@/providers/Authorization";
import { ACTIVITY_FEED_COUNT } from "./documents";

/** Unseen entries in the activity feed, up to 99. */
export function useActivityFeedUnreadCount() {
	const skip = !useAuthorize().can("viewActivityFeed");
	const { data, refetch } = useQuery(ACTIVITY_FEED_COUNT, { skip });
	return { unreadCount: Math.min(99, data?.activityFeedData?.unreadCount ?? 0), refetch };
}
