import {
	COMPLETED_ACTIVITY_FEED_ONBOARDING,
	DISMISSED_ACTIVITY_FEED_ONBOARDING,
	useRecordEvent,
	VIEWED_ACTIVITY_FEED_ONBOARDING,
	VIEWED_PAGE,
} from "@/utils/analytics";

export const useTrackingEvents = () => ({
	trackDismissedActivityFeedOnboarding: useRecordEvent({
		name: DISMISSED_ACTIVITY_FEED_ONBOARDING,
	}),
	trackCompletedActivityFeedOnboarding: useRecordEvent({
		name: COMPLETED_ACTIVITY_FEED_ONBOARDING,
	}),
	trackViewedActivityFeedOnboarding: useRecordEvent({ name: VIEWED_ACTIVITY_FEED_ONBOARDING }),
	trackViewedActivityFeedPage: useRecordEvent({
		name: VIEWED_PAGE,
		customAttributes: { source: "Activity Feed" },
		sendToAmplitude: true,
	}),
});
