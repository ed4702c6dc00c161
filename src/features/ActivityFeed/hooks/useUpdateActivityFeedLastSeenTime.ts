import { useMutation } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { NotificationTimestampMutation } from "./documents";

/**
 * Tells the service once that the user has seen the feed, but only after it has loaded: on a slow connection it would
 * otherwise arrive as read.
 */
export function useUpdateActivityFeedLastSeenTime(hasFeedLoaded: boolean): void {
	const hasSentUpdate = useRef(false);
	const [updateLastSeenTime] = useMutation(NotificationTimestampMutation, {
		// The unread dots stay while the feed is open; only the bell's number goes.
		update: (cache) => {
			cache.modify({
				fields: {
					activityFeedData: (feed) => feed && { ...feed, unreadCount: 0 },
				},
			});
		},
	});
	useEffect(() => {
		if (!hasFeedLoaded || hasSentUpdate.current) return;
		hasSentUpdate.current = true;
		// After a failure, the next visit of the screen sends it again.
		updateLastSeenTime().catch(() => undefined);
	}, [hasFeedLoaded, updateLastSeenTime]);
}
