import { defineMessages } from "react-intl";

export const messages = defineMessages({
	notificationCountA11YLabel: {
		id: "components.NavigationHeader.notificationCountA11YLabel",
		defaultMessage: "Notification Count",
	},
});
