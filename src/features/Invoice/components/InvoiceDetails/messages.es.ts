const card = "features.Invoice.components.InvoiceDetails.components.InvoiceDetailsCard";

export default {
	[`${card}.invoiceDetailsCardA11yLabel`]: "Detalles de la factura",
	[`${card}.invoiceDetailsDefaultTitle`]: "Título de la factura",
	[`${card}.issedDateTitle`]: "Fecha de emisión",
	[`${card}.paymentDueTitle`]: "Vencimiento",
	[`${card}.invoiceNumberTitle`]: "Número de factura",
	[`${card}.reviewTitle`]: "Pedir una reseña",
	[`${card}.yes`]: "Sí",
	[`${card}.no`]: "No",
	[`${card}.nextReview`]: "Disponible a partir del {nextReviewDate}",
	[`${card}.dateSentIssuedDateLabel`]: "Fecha de envío",
};
