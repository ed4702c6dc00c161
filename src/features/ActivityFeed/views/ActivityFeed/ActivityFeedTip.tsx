import { useEffect } from "react";
import { useIntl } from "react-intl";
import { TipCard } from "@/components/TipCard";
import { useOnboardingState } from "@/hooks/useOnboardingState";
import { useTrackingEvents } from "../../hooks/useTrackingEvents";
import { messages } from "../../messages";

/** Says once on each phone what the feed is for. */
export function ActivityFeedTip() {
	const { formatMessage } = useIntl();
	const [{ ActivityFeed: isTipDue }, completeTip] = useOnboardingState();
	const {
		trackViewedActivityFeedOnboarding,
		trackDismissedActivityFeedOnboarding,
		trackCompletedActivityFeedOnboarding,
	} = useTrackingEvents();
	useEffect(() => {
		if (isTipDue) trackViewedActivityFeedOnboarding();
	}, [isTipDue, trackViewedActivityFeedOnboarding]);
	if (!isTipDue) return null;
	return (
		<TipCard
			slides={[{ text: formatMessage(messages.onboardingMessage) }]}
			onDismiss={() => {
				completeTip("ActivityFeed");
				trackDismissedActivityFeedOnboarding();
			}}
			onFinish={() => {
				completeTip("ActivityFeed");
				trackCompletedActivityFeedOnboarding();
			}}
		/>
	);
}
