export const messages = {
	info: {
		id: "features.More.views.Preferences.components.Notifications.info",
		defaultMessage: "Receive push notifications on your mobile or tablet devices",
	},
	activeTimer: {
		id: "features.More.views.Preferences.components.Notifications.activeTimer",
		defaultMessage: "Active timer",
	},
	clientApprovedQuote: {
		id: "features.More.views.Preferences.components.Notifications.clientApprovedQuote",
		defaultMessage: "Client approved quote",
	},
	clientMessage: {
		id: "features.More.views.Preferences.components.Notifications.clientMessage",
		defaultMessage: "Client message",
	},
	clientViewedQuote: {
		id: "features.More.views.Preferences.components.Notifications.clientViewedQuote",
		defaultMessage: "Client viewed quote",
	},
	newOnlineBookingSubmission: {
		id: "features.More.views.Preferences.components.Notifications.newOnlineBookingSubmission",
		defaultMessage: "New online booking",
	},
	newRequest: {
		id: "features.More.views.Preferences.components.Notifications.newRequest",
		defaultMessage: "New request",
	},
	scheduleChange: {
		id: "features.More.views.Preferences.components.Notifications.scheduleChange",
		defaultMessage: "Today's schedule changed",
	},
	workSummary: {
		id: "features.More.views.Preferences.components.Notifications.workSummary",
		defaultMessage: "Today's work overview",
	},
	loadingA11YLabel: {
		id: "features.More.views.Preferences.components.Notifications.loadingA11yLabel",
		defaultMessage: "Loading",
	},
	updateError: {
		id: "features.More.views.Preferences.components.Notifications.updateError",
		defaultMessage: "Changes could not be saved",
	},
	notificationsDisabledWarning: {
		id: "features.More.views.Preferences.components.Notifications.notificationsDisabledWarning",
		defaultMessage: "Push notifications are disabled on this device",
	},
	enableNotificationsButton: {
		id: "features.More.views.Preferences.components.Notifications.enableNotificationsButton",
		defaultMessage: " Enable Notifications ",
	},
	viewDeviceSettingsLabel: {
		id: "features.More.views.Preferences.components.Notifications.viewDeviceSettingsLabel",
		defaultMessage: "View device settings",
	},
};
