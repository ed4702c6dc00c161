const content = "features.PaymentSettings.PaymentSettingsEditFormContent";

export default {
	"features.PaymentSettings.savePaymentSettingsButton": "Guardar opciones de pago",
	"features.PaymentSettings.serverValidationError":
		"No se pueden guardar las opciones de pago. Hay que cambiar lo siguiente:",
	[`${content}.onlinePaymentSettingsHeader`]:
		"Opciones de pago {object, select, Quote {del presupuesto} other {de la factura}}",
	[`${content}.creditCardPaymentsTitle`]: "Aceptar pagos con tarjeta",
	[`${content}.bankPaymentsTitle`]: "Aceptar pagos bancarios (ACH)",
	[`${content}.learnMoreInTheHelpCenter`]: "Más información en el centro de ayuda",
	[`${content}.partialPaymentsTitle`]: "Aceptar pagos parciales",
	[`${content}.mandatoryPaymentMethodOnFileLabel`]: "Exigir una forma de pago guardada",
	[`${content}.mandatoryPaymentMethodOnFileErrorText`]:
		"Para usar esta opción, activa antes una de las formas de pago",
	[`${content}.onlinePaymentsToggle.onlinePaymentSettings.secondaryText`]:
		"Lo que cambies en {object, select, Quote {este presupuesto} other {esta factura}} no cambia tus ",
	[`${content}.onlinePaymentsToggle.onlinePaymentSettings.linkText`]:
		"preferencias de pago predeterminadas",
};
