const id = "features.FeatureHighlights.DeskopPromotion";

export const messages = {
	desktopPromotionHeading: {
		id: `${id}.desktopPromotionHeading`,
		defaultMessage: "Discover the full power of Brisko",
	},
	desktopPromotionSubText: {
		id: `${id}.desktopPromotionSubText`,
		defaultMessage: "Access Brisko’s full suite of time-saving tools like:",
	},
	firstFeatureHighlight: {
		id: `${id}.firstFeatureHighlight`,
		defaultMessage: "Powerful, full-view scheduling",
	},
	secondFeatureHighlight: {
		id: `${id}.secondFeatureHighlight`,
		defaultMessage: "Customizable online booking forms",
	},
	thirdFeatureHighlight: {
		id: `${id}.thirdFeatureHighlight`,
		defaultMessage: "Automated quote and invoice follow-ups",
	},
	fourthFeatureHighlight: {
		id: `${id}.fourthFeatureHighlight`,
		defaultMessage: "Job costing and automatic billing",
	},
	desktopPromotionMessage: {
		id: `${id}.desktopPromotionMessage`,
		defaultMessage: "Log in, on your computer, through the email in your inbox.",
	},
	desktopPromotionConfirmText: {
		id: `${id}.desktopPromotionConfirmText`,
		defaultMessage: "Got it",
	},
};
