import { useIntl } from "react-intl";
import { NavigationHeaderBadge } from "@/components/NavigationHeader";
import { useActivityFeedUnreadCount } from "@/features/ActivityFeed";
import { ACTIVITY_FEED_ROUTE, open } from "@/navigation/routes";
import { IconButton } from "@/tessaline";
import { CLICKED_ACTIVITY_FEED_BELL, recordEvent } from "@/utils/analytics";
import { messages } from "./messages";

export function ActivityFeedBell() {
	const { formatMessage } = useIntl();
	const { unreadCount } = useActivityFeedUnreadCount();
	return (
		<IconButton
			name="reminder"
			color="heading"
			badge={unreadCount ? <NavigationHeaderBadge count={unreadCount} /> : null}
			accessibilityLabel={formatMessage(messages.activityFeedBellA11YLabel)}
			accessibilityValue={unreadCount ? { text: String(unreadCount) } : undefined}
			testID="ActivityFeedBell"
			onPress={() => {
				recordEvent({ name: CLICKED_ACTIVITY_FEED_BELL });
				open(ACTIVITY_FEED_ROUTE);
			}}
		/>
	);
}
