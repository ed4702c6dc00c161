export const messages = {
	activityFeedBellA11YLabel: {
		id: "components.NavigationHeader.activityFeedBellA11YLabel",
		defaultMessage: "Activity Feed Button",
	},
	conversationListA11YLabel: {
		id: "components.NavigationHeader.conversationListA11YLabel",
		defaultMessage: "Messages",
	},
};
