const view = "features.Quote.views.QuoteView";
const tab = `${view}.components.QuoteTab`;
const deposit = `${view}.components.DepositCard`;
const changes = `${view}.components.RequestedChangesCard`;

const resend = `${tab}.components.ResendOverlay.quotes.quoteView.quoteTab.resendOverlay`;

export default {
	[`${tab}.overviewTitle`]: "Resumen",
	[`${view}.additionalDetailsTitle`]: "Más detalles",
	[`${tab}.totalLabel`]: "Total",
	[`${tab}.addToQuote`]: "Agregar al presupuesto",
	[`${tab}.productServiceSectionTitle`]: "Artículos",
	[`${tab}.choiceSetsExistBannerHeader`]: "Aquí no se puede cambiar",
	[`${tab}.choiceSetsExistBannerMessage`]:
		"Este presupuesto tiene grupos de opciones. Cambia las líneas desde una computadora.",
	[`${deposit}.requiredDeposit`]: "Depósito requerido",
	[`${deposit}.outstandingDeposit`]: "Depósito pendiente",
	[`${deposit}.refundLabel`]: "Reembolso",
	[`${changes}.cardTitle`]: "Cambios solicitados",
	[`${changes}.requestedChangeDate`]: "Recibido el {date}",
	[`${tab}.scheduleNotUpdated`]: "No se pudo ajustar el plan de pagos al nuevo total",
	[`${resend}.header`]:
		"Mira lo que ven tus clientes. ¡Aprueba tu presupuesto y verás lo fácil que es seguir adelante!",
	[`${resend}.collectSignatureApproveText`]: "Recoge firmas y presupuestos aprobados",
	[`${resend}.scheduleJobsFromQuoteText`]: "Programa trabajos desde el presupuesto",
	[`${resend}.sendButton`]: "Enviar presupuesto de muestra",
};
