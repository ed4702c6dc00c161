const id = "features.Referrals.views.Referrals";

export default {
	[`${id}.referralsTitle`]: "Recomendar a un amigo",
	[`${id}.referralsHeader`]: "Con una comunidad fuerte, usted es más fuerte",
	[`${id}.shareYourCode`]: "Comparta su código",
	[`${id}.inviteFriends`]:
		"Recomiende Brisko a sus amigos con su propio código. Si se hacen clientes, usted ",
	[`${id}.rewardMobile1`]: "recibirá ",
	[`${id}.rewardMobile2`]: "{rewardAmount} en una tarjeta regalo ",
	[`${id}.rewardOnline1`]: "recibirá tres meses gratis de Brisko ",
	[`${id}.rewardSuffix`]: "y ellos también tendrán su recompensa.",
	[`${id}.copy`]: "COPIAR",
	[`${id}.copied`]: "COPIADO",
	[`${id}.shareCodeButton`]: "Compartir código",
	[`${id}.proceedingTerms`]: "Al compartir o canjear un código acepto las ",
	[`${id}.proceedingTermsShareOnly`]: "Al compartir un código acepto las ",
	[`${id}.programTermsOfUseLink`]: "condiciones del programa.",
	[`${id}.loadingA11yLabel`]: "Cargando",
	[`${id}.queryError`]: "No se pudieron cargar sus recomendaciones. Inténtelo de nuevo más tarde.",
};
