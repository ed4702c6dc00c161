export const messages = {
	referralsTermsOfUseTitle: {
		id: "features.Referrals.views.ReferralsTermsOfUse.referralsTermsOfUseTitle",
		defaultMessage: "Terms of use",
	},
};
