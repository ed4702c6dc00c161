/**
 * Spanish texts for the benefits slides, keyed by the full ids that messages.ts puts in its
 * descriptors. A key has to match its id letter for letter, or the lookup misses the translation.
 * The {firstName} placeholder must keep its name, because WelcomeSlide fills it in under that
 * name, and each \n marks where a line should end.
 */
export default {
	"features.Onboarding.views.BenefitsFlow.welcomeTitle":
		"Te damos la bienvenida a Brisko, {firstName}",
	"features.Onboarding.views.BenefitsFlow.manageYourBusinessTitle":
		"Administra tu negocio\ndesde cualquier lugar",
	"features.Onboarding.views.BenefitsFlow.manageYourBusinessDescription":
		"Crea presupuestos y facturas en un momento,\nregistra los detalles en el lugar, sigue tu negocio\ny cobra: todo en la app de Brisko.",
	"features.Onboarding.views.BenefitsFlow.cutAdminWorkTitle": "Menos papeleo",
	"features.Onboarding.views.BenefitsFlow.cutAdminWorkDescription":
		"Recupera tu tiempo con mensajes y correos\nautomáticos, recordatorios para clientes y\nseguimiento de presupuestos y facturas.",
	"features.Onboarding.views.BenefitsFlow.winWorkTitle": "Consigue más trabajo",
	"features.Onboarding.views.BenefitsFlow.winWorkDescription":
		"Impresiona a tus clientes con reservas en línea,\npresupuestos profesionales y peticiones\nautomáticas de reseñas y recomendaciones.",
	"features.Onboarding.views.BenefitsFlow.nextButton": "Siguiente",
	"features.Onboarding.views.BenefitsFlow.finishButton": "Empezar",
};
