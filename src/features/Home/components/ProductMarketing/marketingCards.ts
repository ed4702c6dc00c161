import {
	BRISKO_HOME,
	BRISKO_MARKETING_CAMPAIGNS,
	BRISKO_MARKETING_REVIEWS,
	COMMUNITY_FORUM,
} from "@/utils/links";
import { messages } from "./messages";
import { campaignsPicture, communityPicture, desktopHomePicture, reviewsPicture } from "./pictures";

export enum MarketingCardId {
	Reviews = "reviews",
	Campaigns = "campaigns",
	DesktopHome = "desktopHome",
	CommunityForum = "communityForum",
	BriskoPaymentsDiscover = "briskoPaymentsDiscover",
}

/** Cards that lead to a page outside the app, in their order. */
export const pageCards = [
	{
		id: MarketingCardId.DesktopHome,
		targetUrl: BRISKO_HOME,
		title: messages.desktopHomeCardTitle,
		description: messages.desktopHomeCardDescription,
		ctaText: messages.desktopHomeCardCTAText,
		accessibilityLabel: messages.desktopHomeCardAccessibilityLabel,
		picture: { shapes: desktopHomePicture, grid: [140, 142], testID: "desktopHome-card-img" },
	},
	{
		id: MarketingCardId.Reviews,
		targetUrl: BRISKO_MARKETING_REVIEWS,
		title: messages.reviewsCardTitle,
		description: messages.reviewsCardDescription,
		ctaText: messages.reviewsCardCTAText,
		accessibilityLabel: messages.reviewsCardAccessibilityLabel,
		picture: { shapes: reviewsPicture, grid: [140, 142], testID: "reviews-card-img" },
	},
	{
		id: MarketingCardId.Campaigns,
		targetUrl: BRISKO_MARKETING_CAMPAIGNS,
		title: messages.campaignsCardTitle,
		description: messages.campaignsCardDescription,
		ctaText: messages.campaignsCardCTAText,
		accessibilityLabel: messages.campaignsCardAccessibilityLabel,
		picture: { shapes: campaignsPicture, grid: [140, 142], testID: "campaigns-card-img" },
	},
	{
		id: MarketingCardId.CommunityForum,
		targetUrl: COMMUNITY_FORUM,
		title: messages.communityForumCardTitle,
		description: messages.communityForumCardDescription,
		ctaText: messages.communityForumCardCTAText,
		accessibilityLabel: messages.communityForumCardAccessibilityLabel,
		picture: { shapes: communityPicture, grid: [190, 38], testID: "community-forum-card-image" },
		picturePosition: "corner",
		testID: "communityForumCard",
	},
] as const;

/** What a dismissal applies to: a changed set shows again. */
export const CARD_SET = [
	MarketingCardId.BriskoPaymentsDiscover,
	...pageCards.map(({ id }) => id),
].join("");
