const id = "features.Referrals.views.Referrals";

export default {
	[`${id}.referralsTitle`]: "Recomendar a un amigo",
	[`${id}.referralsHeader`]: "Con una comunidad fuerte, tú eres más fuerte",
	[`${id}.shareYourCode`]: "Comparte tu código",
	[`${id}.inviteFriends`]:
		"Recomienda Brisko a tus amigos con tu propio código. Si se hacen clientes, ",
	[`${id}.rewardMobile1`]: "recibirás ",
	[`${id}.rewardMobile2`]: "{rewardAmount} en una tarjeta de regalo ",
	[`${id}.rewardOnline1`]: "recibirás tres meses gratis de Brisko ",
	[`${id}.rewardSuffix`]: "y ellos también tendrán su recompensa.",
	[`${id}.copy`]: "COPIAR",
	[`${id}.copied`]: "COPIADO",
	[`${id}.shareCodeButton`]: "Compartir código",
	[`${id}.proceedingTerms`]: "Al compartir o canjear un código acepto las ",
	[`${id}.proceedingTermsShareOnly`]: "Al compartir un código acepto las ",
	[`${id}.programTermsOfUseLink`]: "condiciones del programa.",
	[`${id}.loadingA11yLabel`]: "Cargando",
	[`${id}.queryError`]: "No se pudieron cargar tus recomendaciones. Inténtalo de nuevo más tarde.",
};
