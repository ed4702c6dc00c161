export default {
	"components.PaymentSettingsCard.cardtitle": "{object}: opciones de pago",
	"components.PaymentSettingsCard.paymentSettingsCardA11yLabel": "Opciones de pago en línea",
	"components.PaymentSettingsCard.creditCardPaymentsTitle": "Aceptar pagos con tarjeta",
	"components.PaymentSettingsCard.bankPaymentsTitle": "Aceptar pagos bancarios (ACH)",
	"components.PaymentSettingsCard.partialPaymentsTitle": "Aceptar pagos parciales",
	"components.PaymentSettingsCard.mandatoryPaymentMethodOnFileTitle":
		"Exigir un método de pago guardado",
	"components.PaymentSettingsCard.yes": "Sí",
};
