export default {
	"components.PaymentSettingsCard.cardtitle":
		"Opciones de pago {object, select, Deposit {del depósito} other {de la factura}}",
	"components.PaymentSettingsCard.paymentSettingsCardA11yLabel": "Opciones de pago en línea",
	"components.PaymentSettingsCard.creditCardPaymentsTitle": "Aceptar pagos con tarjeta",
	"components.PaymentSettingsCard.bankPaymentsTitle": "Aceptar pagos bancarios (ACH)",
	"components.PaymentSettingsCard.partialPaymentsTitle": "Aceptar pagos parciales",
	"components.PaymentSettingsCard.mandatoryPaymentMethodOnFileTitle":
		"Exigir un método de pago guardado",
	"components.PaymentSettingsCard.yes": "Sí",
};
