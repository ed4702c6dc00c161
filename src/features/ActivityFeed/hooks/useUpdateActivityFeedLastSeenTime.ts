import { useMutation } from "@apollo/client/react";
import { useEffect, useRef } from "react";
import { NotificationTimestampMutation } from "./documents";

/**
 * Tells the service once that the person has looked at the feed. Only when its answer is on the screen:
 * told earlier, on a slow line, the feed would come back as read.
 */
export function useUpdateActivityFeedLastSeenTime(isFeedThere: boolean): void {
	const wasTold = useRef(false);
	const [tell] = useMutation(NotificationTimestampMutation, {
		// The dots stay while the feed is open; the bell's number goes.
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
		// The next look tells it again.
		tell().catch(() => undefined);
	}, [isFeedThere, tell]);
}
