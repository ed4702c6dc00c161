export default {
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.briskoPaymentsOverlayA11yLabel":
		"Brisko Payments está desactivado",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutAccountActionItem.payoutAccountTitle":
		"Cuenta para depósitos",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutAccountActionItem.addPayoutAccount":
		"Para depositar tu dinero, tienes que conectar una cuenta bancaria.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutScheduleActionItem.payoutScheduleTitle":
		"Calendario de depósitos",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutScheduleActionItem.payoutsDisabledDescription":
		"Los depósitos están en pausa. Tu dinero está seguro y los depósitos seguirán en cuanto esto se aclare.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutScheduleActionItem.creditOrDebitCardPaymentsTitle":
		"Pagos con tarjeta de crédito o débito",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutScheduleActionItem.payoutsUnavailableDescription":
		"Por ahora, tu cuenta no tiene depósitos automáticos.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutScheduleActionItem.hourlyPayoutsDescription":
		"Se depositan cada hora en tu cuenta de Brisko Money.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutScheduleActionItem.standardPayoutsDescription":
		"Se depositan después de {delayDayType, select, business {{payoutScheduleDelayDays, plural, one {# día hábil} other {# días hábiles}}} other {{payoutScheduleDelayDays, plural, one {# día} other {# días}}}}.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutScheduleActionItem.temporaryPayoutsDelayDescription":
		"Tu primer depósito tarda un poco más. Después, los pagos se depositan a {delayDayType, select, business {{payoutScheduleDelayDays, plural, one {# día hábil} other {# días hábiles}}} other {{payoutScheduleDelayDays, plural, one {# día} other {# días}}}}.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutScheduleActionItem.standardPayoutAchTitle":
		"Pagos bancarios (ACH)",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PayoutScheduleActionItem.learnMoreLink":
		"Infórmate sobre los plazos de los depósitos",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettingsErrorFallback.loadFailTitle":
		"No se pudo cargar la configuración",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettingsErrorFallback.loadFailDescription":
		"Algo salió mal en el camino. Vuelve a intentarlo.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettingsErrorFallback.refreshLabel":
		"Reintentar",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettingsErrorFallback.offlineTitle":
		"Sin conexión",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettingsErrorFallback.offlineDescription":
		"Tu configuración de pagos se cargará en cuanto haya conexión.",
};
