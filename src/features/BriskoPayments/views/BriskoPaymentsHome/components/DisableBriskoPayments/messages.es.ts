export default {
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.disableBriskoPaymentsTitle":
		"Desactivar Brisko Payments",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.disableBriskoPaymentsBody":
		"Tus clientes ya no podrán pagar en línea ningún presupuesto ni factura.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.disableButtonLabel":
		"Desactivar",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.DisableBPayBottomSheet.reasonQuestion":
		"¿Por qué quieres desactivar los pagos en línea?",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.DisableBPayBottomSheet.reasonMissing":
		"Elige un motivo",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.DisableBPayBottomSheet.fees":
		"Las comisiones son muy altas",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.DisableBPayBottomSheet.payouts":
		"Los depósitos tardan mucho",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.DisableBPayBottomSheet.otherProvider":
		"Uso otro proveedor de pagos",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.DisableBPayBottomSheet.clients":
		"Mis clientes no pagan en línea",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.DisableBPayBottomSheet.other":
		"Otro",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.DisableBPayBottomSheet.details":
		"Cuéntanos más",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.DisableBriskoPayments.DisableBPayBottomSheet.disableFailed":
		"No se pudo desactivar Brisko Payments. Vuelve a intentarlo.",
};
