export default {
	"features.BriskoPayments.views.BriskoPaymentsHome.components.PayoutRecordsList.standardMethod":
		"Normal",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.PayoutRecordsList.instantMethod":
		"Inmediato",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.PayoutRecordsList.empty":
		"Lo que tus clientes pagan en línea aparece aquí cuando está en camino a tu banco",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.PayoutRecordsList.inTransitLabel":
		"En camino",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.PayoutRecordsList.paidLabel":
		"Pagado",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.PayoutRecordsList.canceledLabel":
		"Cancelado",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.PayoutRecordsList.failedLabel":
		"Fallido",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.PayoutRecordsList.pendingLabel":
		"Pendiente",
};
