export default {
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.paymentOptionsCardTitle":
		"Formas de pago",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.achPaymentsSectionTitle":
		"Pagos bancarios (ACH)",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.achFeeRateDetail":
		"{percent} % por pago",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.cardPaymentTitle":
		"Pagos con tarjeta",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.creditCardFeeRateDetail":
		"{percent} % + \u0024{centsPerCharge} por pago",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.cardReaderFeeRateDetail":
		"{percent} % + \u0024{centsPerCharge}",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.cardReaderFeeRateDetailDivider":
		"·",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.cardReaderFeeRateDetailText":
		"con el lector de tarjetas o Tap to Pay",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.tapToPayFeeRateDetailText":
		"con Tap to Pay",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.achUsageLimitsSectionTitle":
		"Límites y uso de pagos bancarios",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.creditCardUsageLimitsSectionTitle":
		"Límites y uso de pagos con tarjeta",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.amexPaymentsTitle":
		"Aceptar American Express",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.LimitsAndUsage.singleTransactionLimit":
		"{amount} por pago",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.LimitsAndUsage.twentyFourHourLimit":
		"{amount} en 24 horas",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.LimitsAndUsage.weekLimit":
		"{amount} en 7 días",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.LimitsAndUsage.thirtyDayLimit":
		"{amount} en 30 días",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.LimitsAndUsage.amountUsed":
		"Usado",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.LimitsAndUsage.amountAvailable":
		"Disponible",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ManageACHLimits.sectionHeading":
		"Límites más altos",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ManageACHLimits.manageAchLimitsDescriptionAllowed":
		"¿Esperas pagos bancarios más grandes? Pídenos que subamos tus límites.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ManageACHLimits.manageAchLimitsDescriptionNotAllowed":
		"Todavía no puedes pedir límites más altos. Suben a medida que cobras más con Brisko.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ManageACHLimits.requestLimitIncreaseButton":
		"Pedir límites más altos",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ManageACHLimits.requestLimitIncreaseSubmitSuccess":
		"Se envió tu solicitud de límites más altos",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ManageACHLimits.requestLimitIncreaseSubmitError":
		"No se pudo enviar tu solicitud. Vuelve a intentarlo.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ACHLimitsChangeRequest.pendingLabel":
		"Pendiente",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ACHLimitsChangeRequest.approvedLabel":
		"Aprobada",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ACHLimitsChangeRequest.declinedLabel":
		"Rechazada",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ACHLimitsChangeRequest.limitIncreasePending":
		"Estamos revisando tu solicitud y te responderemos por correo.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ACHLimitsChangeRequest.limitIncreaseApproved":
		"Tus límites subieron.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ACHLimitsChangeRequest.limitIncreaseDeclined":
		"Por ahora no podemos subir tus límites.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentOptions.ACHLimitsChangeRequest.requestedOn":
		"Solicitado el {date}",
};
