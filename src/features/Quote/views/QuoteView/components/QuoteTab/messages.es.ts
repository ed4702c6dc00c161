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
	[`${tab}.productServiceSectionTitle`]: "Producto / Servicio",
	[`${tab}.choiceSetsExistBannerHeader`]: "Aquí no se puede cambiar",
	[`${tab}.choiceSetsExistBannerMessage`]:
		"Este presupuesto tiene grupos de opciones. Cambia los artículos desde una computadora.",
	[`${deposit}.requiredDeposit`]: "Anticipo requerido",
	[`${deposit}.outstandingDeposit`]: "Anticipo pendiente",
	[`${deposit}.refundLabel`]: "Reembolso",
	[`${changes}.cardTitle`]: "Cambios solicitados",
	[`${changes}.requestedChangeDate`]: "Recibido el {date}",
	[`${tab}.scheduleNotUpdated`]: "No se pudo ajustar el calendario de pagos al nuevo total",
	[`${resend}.header`]:
		"Mira lo que ven tus clientes. ¡Aprueba tu presupuesto y verás lo fácil que es seguir adelante!",
	[`${resend}.collectSignatureApproveText`]: "Pide firmas y la aprobación del presupuesto",
	[`${resend}.scheduleJobsFromQuoteText`]: "Programa trabajos desde el presupuesto",
	[`${resend}.sendButton`]: "Enviar ejemplo",
};
