import { useMutation } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { NotificationTimestampMutation } from "./documents";

/**
 * Tells the service once that the user has seen the feed, but only after it has loaded: on a slow connection it would
 * otherwise arrive as read.
 */
export function useUpdateActivityFeedLastSeenTime(isFeedThere: boolean): void {
	const wasTold = useRef(false);
	const [tell] = useMutation(NotificationTimestampMutation, {
		// The unread dots stay while the feed is open; only the bell's number goes.
		update: (cache) =>
			void cache.modify({
				fields: {
					activityFeedData: (feed) => feed && { ...feed, unreadCount: 0 },
				},
			}),
	});
	useEffect(() => {
		if (!isFeedThere || wasTold.current) return;
		wasTold.current = true;
		// The next visit sends it again.
		tell().catch(() => undefined);
	}, [isFeedThere, tell]);
}
