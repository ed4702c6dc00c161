const id = "features.Referrals.components.RedeemCode";

export default {
	[`${id}.redeemACodeHeading`]: "Canjea un código",
	[`${id}.preRedeemMessage`]:
		"¿Un amigo te recomendó Brisko? Escribe su código y les enviaremos una recompensa a los dos.",
	[`${id}.postRedeemMessage`]:
		"Canjeaste {referredByCode}. Usa tu propio código para invitar a tus amigos.",
	[`${id}.redeemACodeButtonLabel`]: "Canjear un código",
};
