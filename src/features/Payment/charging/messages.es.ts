const overlay = "features.Payment.components.PaymentOverlay";

export default {
	[`${overlay}.paymentFailedText`]: "Espera un momento y vuelve a intentarlo",
	[`${overlay}.paymentFailedToConfirmText`]: "No se pudo confirmar el pago",
	[`${overlay}.invoiceAlreadyPaid`]: "Esta factura ya está pagada",
	[`${overlay}.depositAlreadyPaid`]: "Este anticipo ya está pagado",
	[`${overlay}.lessIsDue`]: "Ahora se debe menos, así que no se hizo este cobro.",
	[`${overlay}.financed`]: "Se aprobó un préstamo para esta factura, así que no se cobró nada.",
	[`${overlay}.otherTotal`]: "El presupuesto todavía no está aprobado",
	[`${overlay}.otherTotalText`]:
		"Su total era {before} y ahora es {now}. El anticipo se cobró; consulta el nuevo total con el cliente.",
	[`${overlay}.notSent`]:
		"El servicio no respondió, así que no se cobró nada. Vuelve a intentarlo.",
	[`${overlay}.notMade`]: "Se perdió la conexión y no se cobró nada. Vuelve a intentarlo.",
	[`${overlay}.unconfirmed`]:
		"No pudimos confirmar este pago. Antes de cobrar nada, la app volverá a comprobarlo.",
	[`${overlay}.earlierUnconfirmed`]:
		"Todavía no pudimos confirmar si se completó un pago anterior: {payment}. Ahora no se cobró ni se registró nada. La próxima vez, la app volverá a comprobarlo primero.",
	[`${overlay}.earlierHeading`]: "Un pago anterior se completó",
	[`${overlay}.earlierText`]: "{payment}. Ahora no se cobró ni se registró nada más.",
	[`${overlay}.earlierDue`]: "Falta por pagar: {due}",
	[`${overlay}.earlierPaid`]: "Ya no falta nada por pagar.",
	[`${overlay}.fromBefore`]:
		"Este pago se hizo antes, y su resultado no se conocía hasta ahora. Si es para otro cliente, empieza una nueva venta.",
	[`${overlay}.earlierSale`]:
		"Es de tu última venta, cuyo resultado no se conocía hasta ahora. Tu nueva venta te espera.",
	[`${overlay}.card`]: "Tarjeta",
	[`${overlay}.bankAccount`]: "Cuenta bancaria",
};
