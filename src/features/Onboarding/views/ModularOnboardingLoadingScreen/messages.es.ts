export default {
	"features.Onboarding.views.ModularOnboardingLoadingScreen.components.LoadingWelcomeText.welcome":
		"¡Te damos la bienvenida,\n{firstName}!",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.components.LoadingWelcomeText.settingUp":
		"Configurando\n{accountName} . . .",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristTestimonial":
		"Las fotos y notas de cada árbol están en su trabajo.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristReviewer":
		"Propietario",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristCompanyName":
		"Empresa de arboricultura",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.arboristCity": "Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionTestimonial":
		"Los planos, las horas y la próxima visita están en un solo lugar.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionReviewer":
		"Jefe de obra",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionCompanyName":
		"Empresa de construcción",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.constructionCity":
		"Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalTestimonial":
		"La foto del cuadro eléctrico se queda en su trabajo.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalReviewer":
		"Electricista",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalCompanyName":
		"Empresa de electricidad",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.electricalCity": "Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanTestimonial":
		"Los trabajos pequeños también tienen su lugar en el día.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanReviewer":
		"Propietario",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanCompanyName":
		"Empresa de reparaciones",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.handymanCity": "Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacTestimonial":
		"El último servicio de cada equipo está en el teléfono, también en el sótano.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacReviewer": "Técnico",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacCompanyName":
		"Empresa de climatización",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.hvacCity": "Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingTestimonial":
		"El presupuesto se escribe con el cliente aún en el jardín.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingReviewer":
		"Propietario",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingCompanyName":
		"Empresa de paisajismo",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.landscapingCity":
		"Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareTestimonial":
		"El equipo ve los céspedes del día en el orden de la ruta.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareReviewer":
		"Jefe de equipo",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareCompanyName":
		"Empresa de cuidado del césped",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.lawnCareCity": "Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingTestimonial":
		"Los colores de cada habitación están en las notas del trabajo.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingReviewer":
		"Pintor",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingCompanyName":
		"Empresa de pintura",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.paintingCity": "Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingTestimonial":
		"La dirección, la llave de paso y la factura están a un toque.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingReviewer":
		"Fontanero",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingCompanyName":
		"Empresa de fontanería",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.plumbingCity": "Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingTestimonial":
		"Las fotos del antes y el después van con la factura.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingReviewer":
		"Propietario",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingCompanyName":
		"Empresa de lavado a presión",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.pressureWashingCity":
		"Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcTestimonial":
		"Los códigos de la puerta y los deseos están donde el equipo mira primero.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcReviewer":
		"Jefa de equipo",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcCompanyName":
		"Empresa de limpieza",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.rcCity": "Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingTestimonial":
		"Las visitas periódicas se planifican solas, semana tras semana.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingReviewer":
		"Propietario",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingCompanyName":
		"Empresa de limpieza de ventanas",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.windowWashingCity":
		"Tu zona",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedTestimonial":
		"Los clientes, los trabajos y las facturas están en un solo lugar.",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedReviewer":
		"Propietario",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedCompanyName":
		"Empresa de servicios para el hogar",
	"features.Onboarding.views.ModularOnboardingLoadingScreen.testimonials.generalizedCity":
		"Tu zona",
};
