/**
 * Spanish texts for the card status banners, keyed by the ids in messages.ts.
 */
const id = "features.MoneyManagement.views.CardDetails.components.CardStatusBannerMessage";

/**
 * emailSubjectLine becomes part of a mailto link, so its spaces are written as %20 and accented
 * letters would need encoding too.
 */
export default {
	[`${id}.activateCardBanner`]:
		"Hay que activar esta tarjeta antes de usarla para comprar en línea y en tiendas.",
	[`${id}.lockedCardBanner`]:
		"Brisko ha bloqueado esta tarjeta. Si necesitas ayuda, comunícate con soporte.",
	[`${id}.contactSupport`]: "Contactar a soporte",
	[`${id}.processingBannerCopy`]:
		"Estamos procesando esta tarjeta nueva. Te avisaremos de la llegada estimada cuando se envíe.",
	[`${id}.emailSubjectLine`]: "Necesito%20ayuda:%20tarjeta%20Brisko%20Money%20bloqueada",
};
