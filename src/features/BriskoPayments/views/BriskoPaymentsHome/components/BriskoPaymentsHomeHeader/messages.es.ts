export default {
	"features.BriskoPayments.views.BriskoPaymentsHome.components.BriskoPaymentsHomeHeader.briskoPaymentsHomeTitle":
		"Pagos",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.BriskoPaymentsHomeHeader.briskoPaymentsStatusACTIVE":
		"Activo",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.BriskoPaymentsHomeHeader.payoutsDisabledBannerLabel":
		"Depósitos desactivados",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.BriskoPaymentsHomeHeader.components.PaymentsSummary.paymentsFuturePayoutsHeader":
		"Próximos depósitos",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.BriskoPaymentsHomeHeader.components.PaymentsSummary.paymentsOnItsWayHeader":
		"En camino",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.BriskoPaymentsHomeHeader.components.EnableBriskoPaymentsBanner.enableBriskoPaymentsBannerDescription":
		"Activa Brisko Payments para que tus clientes te paguen en línea",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.BriskoPaymentsHomeHeader.components.EnableBriskoPaymentsBanner.enableBriskoPaymentsBannerLabel":
		"Activar Brisko Payments",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.BriskoPaymentsHomeHeader.components.EnableBriskoPaymentsBanner.enableBriskoPaymentsSuccessMessage":
		"Brisko Payments está activado",
};
