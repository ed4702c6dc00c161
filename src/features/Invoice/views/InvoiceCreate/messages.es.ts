const view = "features.Invoice.views.InvoiceCreate";
const content = `${view}.components.InvoiceCreateFormContent.components`;
const buttons = `${view}.components.InvoiceCreateSaveButton`;
const overview = `${content}.InvoiceCreateOverviewSection`;
const jobs = `${content}.InvoiceCreateQuickCreateInvoiceFromJobCta`;
const sample = `${view}.components.InvoiceCreatePreFillOptionsBottomSheet`;

export default {
	[`${view}.invoiceCreate`]: "Nueva factura",
	[`${view}.serverValidationError`]: "No se puede guardar el formulario.",
	[`${view}.lineItemsValidationError`]: "Agrega al menos un artículo",
	[`${view}.clientValidationError`]: "Agrega un cliente",
	[`${view}.billedToSectionHeading`]: "Facturar a",
	[`${view}.productServiceSectionHeading`]: "Producto / Servicio",
	[`${view}.addToInvoice`]: "Agregar a la factura",
	[`${view}.savedBeforeTitle`]: "Esta factura ya estaba guardada",
	[`${view}.savedBeforeDescription`]:
		"Lo que cambiaste después aún no está en ella. Agrégalo a la factura.",
	[`${buttons}.saveButtonLabel`]: "Guardar",
	[`${buttons}.reviewAndSendButtonLabel`]: "Revisar y enviar",
	[`${overview}.overviewSection`]: "Resumen",
	[`${overview}.placeholderInvoiceTitle`]: "Título de la factura",
	[`${overview}.askForReview`]: "Pedir una reseña",
	[`${overview}.askForReviewDescription`]: "Como máximo un mensaje cada 6 meses",
	[`${jobs}.invoiceFromJobButton`]: "Crear factura desde un trabajo",
	[`${jobs}.InvoiceFromJobTitle`]: "{count} trabajos listos para facturar",
	[`${jobs}.InvoiceFromSingularJobTitle`]: "{count} trabajo listo para facturar",
	[`${sample}.heading`]: "Tu primera factura",
	[`${sample}.sendToSelfHeading`]: "Ver una factura de ejemplo",
	[`${sample}.sendToSelfDescription`]: "Envíatela para ver lo que recibirán tus clientes",
	[`${sample}.sendToClientHeading`]: "Empezar una factura en blanco",
	[`${sample}.sendToClientDescription`]: "Cobra tu trabajo a un cliente",
	[`${sample}.components.MenuLoader.activityIndicatorMessage`]: "Creando una factura excelente",
	[`${sample}.prefillClientMessage`]:
		"Gracias por tu confianza. Aquí puedes ver esta factura y pagarla.",
	[`${sample}.invoiceTitle`]: "Factura de ejemplo",
};
