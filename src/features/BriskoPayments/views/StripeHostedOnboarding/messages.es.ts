export default {
	"features.BriskoPayments.views.StripeHostedOnboarding.stripeHostedOnboardingTitle":
		"Registro de Brisko Payments en Stripe",
	"features.BriskoPayments.views.StripeHostedOnboarding.webviewLabel": "Registro en Stripe",
	"features.BriskoPayments.views.StripeHostedOnboarding.busyLabel": "cargando",
	"features.BriskoPayments.views.StripeHostedOnboarding.systemErrorMessage":
		"No se pudo cargar esta página. Revisa tu conexión y vuelve a intentarlo.",
	"features.BriskoPayments.views.StripeHostedOnboarding.retry": "Reintentar",
};
