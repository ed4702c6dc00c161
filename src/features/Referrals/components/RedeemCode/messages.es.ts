const id = "features.Referrals.components.RedeemCode";

export default {
	[`${id}.redeemACodeHeading`]: "Canjee un código",
	[`${id}.preRedeemMessage`]:
		"¿Un amigo le recomendó Brisko? Introduzca su código y les enviaremos una recompensa a los dos.",
	[`${id}.postRedeemMessage`]:
		"Ha canjeado {referredByCode}. Use su propio código para invitar a sus amigos.",
	[`${id}.redeemACodeButtonLabel`]: "Canjear un código",
};
