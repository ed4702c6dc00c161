const view = "features.Experiment.POS.views.POSOnboarding";

export default {
	[`${view}.acceptPaymentsTitle`]: "Cobra en el lugar solo con tu teléfono",
	[`${view}.customizeIndustryItemsTitle`]:
		"Adapta fácilmente los servicios ya preparados de tu sector",
	[`${view}.paymentsAndClientsTitle`]: "Sigue tus cobros y crea tu lista de clientes",
	[`${view}.slideNextButton`]: "Siguiente",
	[`${view}.slideGetStartedButton`]: "Empezar",
	[`${view}.acceptPaymentsIOSImage`]: "Tap to Pay en el iPhone",
	[`${view}.acceptPaymentsAndroidImage`]: "Tap to Pay en Android",
	[`${view}.customizeIndustryItemsImage`]: "Una lista de servicios del sector",
	[`${view}.paymentsAndClientsImage`]: "Una lista de clientes para elegir",
};
