const id = "features.Referrals.views.RedeemReferralCode";

export default {
	[`${id}.redeemCodeTitle`]: "Canjear un código",
	[`${id}.haveAReferralCode`]: "¿Tienes un código?",
	[`${id}.enterCode`]: "Escribe el código",
	[`${id}.redeemCodeButtonLabel`]: "Canjear código",
	[`${id}.redeeming`]: "Canjeando...",
};
