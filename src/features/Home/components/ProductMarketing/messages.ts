const id = "features.Home.components.ProductMarketing";

export const messages = {
	productMarketingHeading: {
		id: `${id}.productMarketingHeading`,
		defaultMessage: "Discover",
	},
	productMarketingListAccessibilityLabel: {
		id: `${id}.productMarketingListAccessibilityLabel`,
		defaultMessage: "Product discovery list",
	},
	productMarketingDismissButtonAccessibilityLabel: {
		id: `${id}.productMarketingDismissButtonAccessibilityLabel`,
		defaultMessage: "Dismiss product marketing module",
	},
	desktopHomeCardTitle: {
		id: `${id}.components.DesktopHomeCard.desktopHomeCardTitle`,
		defaultMessage: "Advanced reporting and marketing tools",
	},
	desktopHomeCardDescription: {
		id: `${id}.components.DesktopHomeCard.desktopHomeCardDescription`,
		defaultMessage: "Get even more done online at {address}.",
	},
	desktopHomeCardCTAText: {
		id: `${id}.components.DesktopHomeCard.desktopHomeCardCTAText`,
		defaultMessage: "Explore Now -->",
	},
	desktopHomeCardAccessibilityLabel: {
		id: `${id}.components.DesktopHomeCard.desktopHomeCardAccessibilityLabel`,
		defaultMessage:
			"Advanced reporting and marketing tools. Get even more done online at {address}.",
	},
	reviewsCardTitle: {
		id: `${id}.components.ReviewsCard.reviewsCardTitle`,
		defaultMessage: "Drive more 5-star reviews",
	},
	reviewsCardDescription: {
		id: `${id}.components.ReviewsCard.reviewsCardDescription`,
		defaultMessage: "Collect reviews without interrupting your workflow.",
	},
	reviewsCardCTAText: {
		id: `${id}.components.ReviewsCard.reviewsCardCTAText`,
		defaultMessage: "Boost reviews -->",
	},
	reviewsCardAccessibilityLabel: {
		id: `${id}.components.ReviewsCard.reviewsCardAccessibilityLabel`,
		defaultMessage:
			"Drive more 5-star reviews. Collect reviews without interrupting your workflow. Boost reviews!",
	},
	campaignsCardTitle: {
		id: `${id}.components.CampaignsCard.campaignsCardTitle`,
		defaultMessage: "Get new revenue from old customers",
	},
	campaignsCardDescription: {
		id: `${id}.components.CampaignsCard.campaignsCardDescription`,
		defaultMessage: "Send branded emails to boost repeat business.",
	},
	campaignsCardCTAText: {
		id: `${id}.components.CampaignsCard.campaignsCardCTAText`,
		defaultMessage: "Launch campaigns -->",
	},
	campaignsCardAccessibilityLabel: {
		id: `${id}.components.CampaignsCard.campaignsCardAccessibilityLabel`,
		defaultMessage:
			"Get new revenue from old customers. Send branded emails to boost repeat business. Launch campaigns!",
	},
	communityForumCardTitle: {
		id: `${id}.components.CommunityForumCard.communityForumCardTitle`,
		defaultMessage: "Connect with other pros in our community forum",
	},
	communityForumCardDescription: {
		id: `${id}.components.CommunityForumCard.communityForumCardDescription`,
		defaultMessage: "Use your Brisko login to share advice",
	},
	communityForumCardCTAText: {
		id: `${id}.components.CommunityForumCard.communityForumCardCTAText`,
		defaultMessage: "Login now -->",
	},
	communityForumCardAccessibilityLabel: {
		id: `${id}.components.CommunityForumCard.communityForumCardAccessibilityLabel`,
		defaultMessage:
			"Connect with other pros in our community forum. Use your Brisko login to share advice. Login now!",
	},
};
