import { defineMessages } from "react-intl";

export const messages = defineMessages({
	referralCredit: {
		id: "components.ReferralIncentiveCard.referralCredit",
		defaultMessage: "Referral credit",
	},
});
