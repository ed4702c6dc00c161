import { defineMessages } from "react-intl";

export const messages = defineMessages({
	referralsTermsOfUseTitle: {
		id: "features.Referrals.views.ReferralsTermsOfUse.referralsTermsOfUseTitle",
		defaultMessage: "Terms of use",
	},
});
