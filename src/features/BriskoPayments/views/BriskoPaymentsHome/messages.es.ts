export default {
	"features.BriskoPayments.views.BriskoPaymentsHome.payoutsTabTitle": "Depósitos",
	"features.BriskoPayments.views.BriskoPaymentsHome.manageTabTitle": "Administrar",
	"features.BriskoPayments.views.BriskoPaymentsHome.changeFailed":
		"No se pudo hacer el cambio. Vuelve a intentarlo.",
	"features.BriskoPayments.components.PendingVerificationBanner.pendingVerification":
		"Los datos de tu cuenta de Brisko Payments todavía se están verificando",
};
