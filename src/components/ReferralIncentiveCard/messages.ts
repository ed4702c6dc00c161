/**
 * English default for the referral card; the id links it to its translation.
 */
export const messages = {
	referralCredit: {
		id: "components.ReferralIncentiveCard.referralCredit",
		defaultMessage: "Referral credit",
	},
};
