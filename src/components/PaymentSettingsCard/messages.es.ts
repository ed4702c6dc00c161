export default {
	"components.PaymentSettingsCard.cardtitle":
		"Opciones de pago {object, select, Deposit {del anticipo} other {de la factura}}",
	"components.PaymentSettingsCard.paymentSettingsCardA11yLabel": "Opciones de pago en línea",
	"components.PaymentSettingsCard.creditCardPaymentsTitle": "Aceptar pagos con tarjeta",
	"components.PaymentSettingsCard.bankPaymentsTitle": "Aceptar pagos bancarios (ACH)",
	"components.PaymentSettingsCard.partialPaymentsTitle": "Aceptar pagos parciales",
	"components.PaymentSettingsCard.mandatoryPaymentMethodOnFileTitle":
		"Exigir una forma de pago guardada",
	"components.PaymentSettingsCard.yes": "Sí",
};
