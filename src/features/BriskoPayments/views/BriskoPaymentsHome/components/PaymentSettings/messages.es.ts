export default {
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.paymentPreferenceUpdatedToast":
		"Opciones de pago predeterminadas actualizadas",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.NotificationsSettings.NotificationsSettings.title":
		"Notificaciones",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.NotificationsSettings.NotificationsSettings.paymentNotificationsToggleTitle":
		"Recibir un correo por cada pago",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.NotificationsSettings.NotificationsSettings.autoSendEmailReceiptToggleTitle":
		"Enviar recibos por correo a los clientes",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentPermissonsFeatureCard.PaymentPermissionsFeatureCard.title":
		"Permisos de pago",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentPermissonsFeatureCard.PaymentPermissionsFeatureCard.description":
		"Puedes administrar los permisos de pago en la configuración de Brisko en la web.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.PaymentPermissonsFeatureCard.PaymentPermissionsFeatureCard.manageLink":
		"Administrar",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.TapToPayFeatureCard.TapToPayFeatureCard.title":
		"Tap to Pay",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.TapToPayFeatureCard.TapToPayFeatureCard.description":
		"Tap to Pay está disponible en iPhone y dispositivos Android compatibles.",
	"features.BriskoPayments.views.BriskoPaymentsHome.components.ManageSettings.components.PaymentsSettings.components.TapToPayFeatureCard.TapToPayFeatureCard.learnMore":
		"Más información",
	"features.BriskoPayments.components.DefaultPaymentOptionsRadioGroup.paymentOptionsCardTitle":
		"Opciones de pago predeterminadas",
	"features.BriskoPayments.components.DefaultPaymentOptionsRadioGroup.achAndCreditCardOptionLabel":
		"Aceptar pagos con tarjeta y bancarios (ACH)",
	"features.BriskoPayments.components.DefaultPaymentOptionsRadioGroup.creditCardOptionLabel":
		"Aceptar solo pagos con tarjeta",
	"features.BriskoPayments.components.DefaultPaymentOptionsRadioGroup.achOptionLabel":
		"Aceptar solo pagos bancarios (ACH)",
};
