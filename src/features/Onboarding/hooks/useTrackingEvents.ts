import { CTA_CLICKED, useRecordEvent, VIEWED_PAGE } from "@/utils/analytics";

const event = (name: string, source: string, interaction: string) => ({
	name,
	customAttributes: { source, interaction },
	sendToAmplitude: true,
});
const slide = (interaction: string) => event(VIEWED_PAGE, "Benefits Flow", interaction);

/** Analytics of the notification prompt, and of the slides before it. */
export function useTrackingEvents(source = "Notification Prompt") {
	const clicked = (interaction: string) => event(CTA_CLICKED, source, interaction);
	return {
		trackViewedNotificationPromptScreen: useRecordEvent(
			event(VIEWED_PAGE, source, "Viewed Notification Prompt screen"),
		),
		trackClickedEnableNotificationsButton: useRecordEvent(clicked("Clicked Enable notifications")),
		trackClickedNotRightNowButton: useRecordEvent(clicked("Clicked Not right now")),
		trackEnabledNotificationPermissions: useRecordEvent(
			clicked("Enabled notification permissions"),
		),
		trackDisabledNotificationPermissions: useRecordEvent(
			clicked("Disabled notification permissions"),
		),
		trackViewedWelcomeSlide: useRecordEvent(slide("Viewed Welcome Slide")),
		trackViewedManageBusinessSlide: useRecordEvent(slide("Viewed Manage Business Slide")),
		trackViewedCutAdminWorkSlide: useRecordEvent(slide("Viewed Admin Work Slide")),
		trackViewedWinWorkSlide: useRecordEvent(slide("Viewed Win Work Slide")),
	};
}
