const id = "features.Referrals.views.RedeemReferralCode";

export const messages = {
	redeemCodeTitle: { id: `${id}.redeemCodeTitle`, defaultMessage: "Redeem a code" },
	haveAReferralCode: { id: `${id}.haveAReferralCode`, defaultMessage: "Have a referral code?" },
	enterCode: { id: `${id}.enterCode`, defaultMessage: "Enter Code" },
	redeemCodeButtonLabel: { id: `${id}.redeemCodeButtonLabel`, defaultMessage: "Redeem Code" },
	redeeming: { id: `${id}.redeeming`, defaultMessage: "Redeeming..." },
};
