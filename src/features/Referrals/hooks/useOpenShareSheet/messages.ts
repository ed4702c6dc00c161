const id = "features.Referrals.hooks.useOpenShareSheet";

export const messages = {
	title: {
		id: `${id}.title`,
		defaultMessage: "Level up with Brisko! Sign up to get a free reward",
	},
	shareReferralCode: {
		id: `${id}.shareReferralCode`,
		defaultMessage:
			"Brisko is the tool I use to book more work, schedule smarter, and get paid faster. Sign up with my link and we will both receive a reward!",
	},
	iosShareSheetHeader: {
		id: `${id}.iosShareSheetHeader`,
		defaultMessage: "Share your referral code",
	},
};
