/**
 * Spanish texts for the welcome screen, keyed by the English ids. The list items are infinitives
 * because they continue "Podrás:".
 */
const view = "features.SetupWizard.views.POSWelcome";

export default {
	[`${view}.posWelcomeViewGetStartedButtonLabel`]: "Empezar",
	[`${view}.posWelcomeViewDescriptionItemsPreText`]: "Podrás:",
	[`${view}.posWelcomeViewDescriptionItem1`]:
		"Cobrar con tarjeta a tus clientes solo con tu teléfono",
	[`${view}.posWelcomeViewDescriptionItem2`]:
		"Crear facturas fácilmente y enviarlas por correo o mensaje de texto",
	[`${view}.posWelcomeViewDescriptionItem3`]: "Seguir tus cobros y crear tu lista de clientes",
	[`${view}.posWelcomeOverlayTitle`]: "Empieza a cobrar al momento",
};
