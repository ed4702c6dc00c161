const id = "features.Referrals.components.RedeemCodeBanner";

export const messages = {
	unableToRedeemCode: {
		id: `${id}.unableToRedeemCode`,
		defaultMessage: "Unable to redeem code. Please try again.",
	},
	unableToRedeemOwnCode: {
		id: `${id}.unableToRedeemOwncode`,
		defaultMessage: "You are unable to redeem your own code.",
	},
	unableToReferOwnAccount: {
		id: `${id}.unableToReferOwnAccount`,
		defaultMessage: "You are unable to refer a user on your own account.",
	},
	redeemed: { id: `${id}.redeemed`, defaultMessage: "Redeemed" },
};
