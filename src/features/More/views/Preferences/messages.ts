export const messages = {
	title: { id: "features.More.views.Preferences.title", defaultMessage: "Preferences" },
	notificationsTitle: {
		id: "features.More.views.Preferences.notificationsTitle",
		defaultMessage: "Push notifications",
	},
};
