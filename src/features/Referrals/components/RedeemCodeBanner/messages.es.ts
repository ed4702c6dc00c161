const id = "features.Referrals.components.RedeemCodeBanner";

export default {
	[`${id}.unableToRedeemCode`]: "No se pudo canjear el código. Inténtalo de nuevo.",
	[`${id}.unableToRedeemOwncode`]: "No puedes canjear tu propio código.",
	[`${id}.unableToReferOwnAccount`]: "No puedes recomendar a un usuario de tu propia cuenta.",
	[`${id}.redeemed`]: "Canjeado",
};
