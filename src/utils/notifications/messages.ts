export const messages = {
	pushNotificationView: { id: "utils.notifications.pushNotificationView", defaultMessage: "View" },
	pushNotificationClose: {
		id: "utils.notifications.pushNotificationClose",
		defaultMessage: "Close",
	},
};
