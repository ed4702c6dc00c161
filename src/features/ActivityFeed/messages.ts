const id = "features.ActivityFeed";

export const messages = {
	headerTitle: { id: `${id}.headerTitle`, defaultMessage: "Activity Feed" },
	onboardingMessage: {
		id: `${id}.onboardingMessage`,
		defaultMessage: "Use the activity feed to keep a pulse on what's happening in your business.",
	},
	emptyStateMessage: {
		id: `${id}.components.EmptyStateCard.emptyStateMessage`,
		defaultMessage: "No activity to report",
	},
	alertDotA11YLabel: {
		id: `${id}.components.ActivityFeedCard.alertDotA11YLabel`,
		defaultMessage: "Alert dot",
	},
};
