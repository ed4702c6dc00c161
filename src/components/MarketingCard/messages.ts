const id = "features.Home.components.ProductMarketing.components.BriskoPaymentsDiscoverCard";

export const messages = {
	titleFasterVariant: {
		id: `${id}.briskoPaymentsDiscoverCardTitleFasterVariant`,
		defaultMessage: "Get paid faster",
	},
	titleEasierVariant: {
		id: `${id}.briskoPaymentsDiscoverCardTitleEasierVariant`,
		defaultMessage: "Get paid the easy way",
	},
	titleElevatedVariant: {
		id: `${id}.briskoPaymentsDiscoverCardTitleElevatedVariant`,
		defaultMessage: "Elevate your payment experience",
	},
	descriptionCA: {
		id: `${id}.briskoPaymentsDiscoverCardDescriptionCA`,
		defaultMessage: "Collect card payments seamlessly within Brisko",
	},
	descriptionUS: {
		id: `${id}.briskoPaymentsDiscoverCardDescriptionUS`,
		defaultMessage: "Collect card and ACH payments seamlessly within Brisko",
	},
	ctaText: {
		id: `${id}.briskoPaymentsDiscoverCardCTAText`,
		defaultMessage: "Learn more -->",
	},
	accessibilityLabel: {
		id: `${id}.briskoPaymentsDiscoverCardAccessibilityLabel`,
		defaultMessage: "Collect card payments seamlessly within Brisko. Learn more!",
	},
};
