/**
 * Spanish texts of the loading screen, keyed by the full ids that `messages.ts` gives its English
 * ones. The ids are the only link between the two files and nothing here checks them, so an id
 * changed there has to be changed here too. `{firstName}` and `{accountName}` are filled in when
 * the message is formatted: they are names of values, not words, and must stay untranslated. The
 * `\n` before them puts the name on a line of its own. The industry texts come in pairs, a
 * testimonial and its reviewer, and both have to fit together when one is reworded.
 */
export default {
	"features.Onboarding.views.ModularOnboardingLoadingScreen.components.LoadingWelcomeText.welcome":
		"¡Te damos la bienvenida,\n{firstName}!",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.components.LoadingWelcomeText.settingUp":
		"Configurando\n{accountName} . . .",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristTestimonial":
		"Las fotos y notas de cada árbol están en su trabajo.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristReviewer":
		"Para equipos de cuidado de árboles",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionTestimonial":
		"Los planos, las horas y la próxima visita están en un solo lugar.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionReviewer":
		"Para equipos de construcción",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalTestimonial":
		"La foto del panel eléctrico se queda en su trabajo.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalReviewer":
		"Para electricistas",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanTestimonial":
		"Los trabajos pequeños también tienen su lugar en el día.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanReviewer":
		"Para empresas de reparaciones",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacTestimonial":
		"El último servicio de cada equipo está en el teléfono, también en el sótano.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacReviewer":
		"Para equipos de climatización",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingTestimonial":
		"El presupuesto se escribe con el cliente aún en el jardín.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingReviewer":
		"Para equipos de paisajismo",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareTestimonial":
		"El equipo ve los jardines del día en el orden de la ruta.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareReviewer":
		"Para equipos de cuidado del césped",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingTestimonial":
		"Los colores de cada habitación están en las notas del trabajo.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingReviewer":
		"Para equipos de pintura",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingTestimonial":
		"La dirección, la llave de paso y la factura están a un toque.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingReviewer":
		"Para equipos de plomería",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingTestimonial":
		"Las fotos del antes y el después van con la factura.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingReviewer":
		"Para equipos de lavado a presión",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcTestimonial":
		"Los códigos de la puerta y los deseos están donde el equipo mira primero.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcReviewer":
		"Para equipos de limpieza",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingTestimonial":
		"Las visitas periódicas se planifican solas, semana tras semana.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingReviewer":
		"Para equipos de limpieza de ventanas",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedTestimonial":
		"Los clientes, los trabajos y las facturas están en un solo lugar.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedReviewer":
		"Para equipos de servicios para el hogar",
};
