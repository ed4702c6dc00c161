import type { MessageDescriptor } from "react-intl";

const id = "features.Referrals.views.Referrals";

export const messages = {
	referralsTitle: { id: `${id}.referralsTitle`, defaultMessage: "Refer a friend" },
	header: {
		id: `${id}.referralsHeader`,
		defaultMessage: "When your community is strong, you're strong",
	},
	shareYourCode: { id: `${id}.shareYourCode`, defaultMessage: "Share your code" },
	inviteFriends: {
		id: `${id}.inviteFriends`,
		defaultMessage:
			"Refer friends to Brisko with your unique code! If they become a customer, you'll get ",
	},
	rewardMobile1: { id: `${id}.rewardMobile1`, defaultMessage: "a " },
	rewardMobile2: {
		id: `${id}.rewardMobile2`,
		defaultMessage: "{rewardAmount} prepaid gift card ",
	},
	rewardOnline: { id: `${id}.rewardOnline1`, defaultMessage: "three free months of Brisko " },
	rewardSuffix: { id: `${id}.rewardSuffix`, defaultMessage: "and they'll get rewarded too!" },
	copy: { id: `${id}.copy`, defaultMessage: "COPY" },
	copied: { id: `${id}.copied`, defaultMessage: "COPIED" },
	shareCodeButton: { id: `${id}.shareCodeButton`, defaultMessage: "Share Code" },
	proceedingTerms: {
		id: `${id}.proceedingTerms`,
		defaultMessage: "By sharing or redeeming a referral code I agree to the ",
	},
	proceedingTermsShareOnly: {
		id: `${id}.proceedingTermsShareOnly`,
		defaultMessage: "By sharing a referral code, I agree to the ",
	},
	programTermsOfUseLink: {
		id: `${id}.programTermsOfUseLink`,
		defaultMessage: "program terms of use.",
	},
	loadingA11YLabel: { id: `${id}.loadingA11yLabel`, defaultMessage: "Loading" },
	queryError: {
		id: `${id}.queryError`,
		defaultMessage: "Unable to fetch your referral information. Please try again later.",
	},
} satisfies Record<string, MessageDescriptor>;
