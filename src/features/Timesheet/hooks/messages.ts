import type { MessageDescriptor } from "react-intl";

const id = "components.BottomTabs";

export const messages = {
	visitTimerNotificationTitle: {
		id: `${id}.visitTimerNotificationTitle`,
		defaultMessage: "You're on the job for {clientFirstName} ⏱\uFE0F",
	},
	visitTimerNotificationBody: {
		id: `${id}.visitTimerNotificationBody`,
		defaultMessage: "Remember to complete the visit when you're done",
	},
	generalTimerNotificationTitle: {
		id: `${id}.generalTimerNotificationTitle`,
		defaultMessage: "You're clocked in for the day ⏱\uFE0F",
	},
	generalTimerNotificationBody: {
		id: `${id}.generalTimerNotificationBody`,
		defaultMessage: "Remember to stop the timer when you're done",
	},
	channelName: { id: `${id}.activeTimerChannel`, defaultMessage: "Active Timer Notification" },
} satisfies Record<string, MessageDescriptor>;
