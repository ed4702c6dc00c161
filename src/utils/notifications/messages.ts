import { defineMessages } from "react-intl";

export const messages = defineMessages({
	pushNotificationView: { id: "utils.notifications.pushNotificationView", defaultMessage: "View" },
	pushNotificationClose: {
		id: "utils.notifications.pushNotificationClose",
		defaultMessage: "Close",
	},
});
