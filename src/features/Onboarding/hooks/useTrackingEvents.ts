import { CTA_CLICKED, useRecordEvent, VIEWED_PAGE } from "@/utils/analytics";

const createEvent = (name: string, source: string, interaction: string) => ({
	name,
	customAttributes: { source, interaction },
	sendToAmplitude: true,
});
const createSlideEvent = (interaction: string) =>
	createEvent(VIEWED_PAGE, "Benefits Flow", interaction);

/** Analytics of the notification prompt, and of the slides before it. */
export function useTrackingEvents(source = "Notification Prompt") {
	const createClickEvent = (interaction: string) => createEvent(CTA_CLICKED, source, interaction);
	return {
		trackViewedNotificationPromptScreen: useRecordEvent(
			createEvent(VIEWED_PAGE, source, "Viewed Notification Prompt screen"),
		),
		trackClickedEnableNotificationsButton: useRecordEvent(
			createClickEvent("Clicked Enable notifications"),
		),
		trackClickedNotRightNowButton: useRecordEvent(createClickEvent("Clicked Not right now")),
		trackEnabledNotificationPermissions: useRecordEvent(
			createClickEvent("Enabled notification permissions"),
		),
		trackDisabledNotificationPermissions: useRecordEvent(
			createClickEvent("Disabled notification permissions"),
		),
		trackViewedWelcomeSlide: useRecordEvent(createSlideEvent("Viewed Welcome Slide")),
		trackViewedManageBusinessSlide: useRecordEvent(
			createSlideEvent("Viewed Manage Business Slide"),
		),
		trackViewedCutAdminWorkSlide: useRecordEvent(createSlideEvent("Viewed Admin Work Slide")),
		trackViewedWinWorkSlide: useRecordEvent(createSlideEvent("Viewed Win Work Slide")),
	};
}
