const id = "features.Referrals.views.RedeemReferralCode";

export default {
	[`${id}.redeemCodeTitle`]: "Canjear un código",
	[`${id}.haveAReferralCode`]: "¿Tiene un código?",
	[`${id}.enterCode`]: "Introduzca el código",
	[`${id}.redeemCodeButtonLabel`]: "Canjear código",
	[`${id}.redeeming`]: "Canjeando...",
};
