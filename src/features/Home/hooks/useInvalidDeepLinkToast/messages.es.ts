const id = "features.Home.hooks.useInvalidDeepLinkToast";

export default {
	[`${id}.cardActivationDeepLinkAccountMismatch`]:
		"El enlace para activar la tarjeta no corresponde a esta cuenta",
	[`${id}.briskoMoneyScreenNotAvailable`]: "Esta página no está disponible para esta cuenta",
};
