const overlay = "features.Payment.components.PaymentOverlay";

export default {
	[`${overlay}.paymentFailedText`]: "Espera un momento y vuelve a intentarlo",
	[`${overlay}.paymentFailedToConfirmText`]: "No se pudo confirmar el pago",
	[`${overlay}.invoiceAlreadyPaid`]: "Esta factura ya está pagada",
	[`${overlay}.depositAlreadyPaid`]: "Este depósito ya está pagado",
	[`${overlay}.moreThanTotal`]: "No puedes cobrar más que el total de la factura",
	[`${overlay}.notSent`]:
		"El servicio no respondió, así que no se cobró nada. Vuelve a intentarlo.",
	[`${overlay}.notMade`]: "Se perdió la conexión y no se cobró nada. Vuelve a intentarlo.",
	[`${overlay}.unconfirmed`]:
		"No pudimos confirmar este pago. Antes de cobrar nada, la app volverá a comprobarlo.",
};
