/**
 * Spanish text for the referral card, under the same id as in `messages.ts`.
 */
export default {
	"components.ReferralIncentiveCard.referralCredit": "Crédito por recomendación",
};
