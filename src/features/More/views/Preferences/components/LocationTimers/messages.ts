export const messages = {
	geoTimerHeader: {
		id: "features.More.views.Preferences.components.LocationTimers.geoTimerHeader",
		defaultMessage: "Location timers",
	},
	geoTimerDetails: {
		id: "features.More.views.Preferences.components.LocationTimers.geoTimerDetails",
		defaultMessage:
			"Receive notifications when you are near a visit to help with daily time tracking",
	},
	helpCenterInfoLinkText: {
		id: "features.More.views.Preferences.components.LocationTimers.helpCenterInfoLinkText",
		defaultMessage: "Learn about location timers ",
	},
	helpCenterInfo: {
		id: "features.More.views.Preferences.components.LocationTimers.helpCenterInfo",
		defaultMessage: "in our help center",
	},
};
