const id = "features.More.views.About";

export const messages = {
	aboutTitle: { id: `${id}.aboutTitle`, defaultMessage: "About" },
	briskoInformationTitle: {
		id: `${id}.briskoInformationTitle`,
		defaultMessage: "Brisko Information",
	},
	privacyPolicy: { id: `${id}.privacyPolicy`, defaultMessage: "Privacy policy" },
	termsOfService: { id: `${id}.termsOfService`, defaultMessage: "Terms of service" },
	appVersion: { id: `${id}.appVersion`, defaultMessage: "App version" },
	emailAddress: { id: `${id}.emailAddress`, defaultMessage: "Email address" },
	accountTime: { id: `${id}.accountTime`, defaultMessage: "Account time" },
	device: { id: `${id}.device`, defaultMessage: "Device" },
	advancedLogging: {
		id: `${id}.advancedLogging`,
		defaultMessage: "Advanced Logging (for elevated diagnostics)",
	},
	resetNotificationBadge: {
		id: `${id}.resetNotificationBadge`,
		defaultMessage: "Reset Notifications Badge",
	},
	badgeReset: { id: `${id}.badgeReset`, defaultMessage: "Notifications badge reset" },
	clearingFailed: {
		id: `${id}.clearingFailed`,
		defaultMessage: "The files can't be cleared. Please try again.",
	},
};
