const id = "features.Referrals.components.RedeemCodeBanner";

export default {
	[`${id}.unableToRedeemCode`]: "No se pudo canjear el código. Inténtelo de nuevo.",
	[`${id}.unableToRedeemOwncode`]: "No puede canjear su propio código.",
	[`${id}.unableToReferOwnAccount`]: "No puede recomendar a un usuario de su propia cuenta.",
	[`${id}.redeemed`]: "Canjeado",
};
