export const messages = {
	briskoAIA11YLabel: { id: "features.BriskoAI.briskoAIA11YLabel", defaultMessage: "Brisko AI" },
	notificationCountA11YLabel: {
		id: "components.NavigationHeader.notificationCountA11YLabel",
		defaultMessage: "Notification Count",
	},
};
