import type { PushNotificationSettings } from "@/hooks/usePushNotificationsData";
import { useAuthorize } from "@/providers/Authorization";

/** The types of push notifications that the user can get. */
export function usePushNotificationPermissions(): PushNotificationSettings {
	const { can } = useAuthorize();
	const canViewQuotes = can("viewQuotes");
	const canViewSchedule = can("viewSchedule");
	return {
		activeTimer: can("startTimer"),
		clientApprovedQuote: canViewQuotes,
		clientMessage: can("viewMessageCenterMessages"),
		clientViewedQuote: canViewQuotes,
		newOnlineBookingSubmission: can("manageOnlineBookingNotifications"),
		newRequest: can("viewRequests"),
		scheduleChange: canViewSchedule,
		workSummary: canViewSchedule,
	};
}
