const inputs = "features.Invoice.components.InvoiceDetails.components.InvoiceDetailsInputs";

export default {
	[`${inputs}.placeholderInvoiceTitle`]: "Título de la factura",
	[`${inputs}.labelIssuedDate`]: "Fecha de emisión",
	[`${inputs}.validationIssuedDate`]: "Elige la fecha de emisión",
	[`${inputs}.askForReview`]: "Pedir una reseña",
	[`${inputs}.askForReviewDescription`]: "Como máximo un mensaje cada 6 meses",
	[`${inputs}.placeholderInvoiceNumber`]: "Número de factura",
	[`${inputs}.validationRequiredNumber`]: "Escribe un número de factura",
	[`${inputs}.invoiceNumberSubLabel`]: "Tu cliente ve este número",
	[`${inputs}.issueDateSent`]: "Fecha de envío",
	[`${inputs}.optionCustom`]: "Otra fecha",
	[`${inputs}.placeholderCustomIssuedDate`]: "Otra fecha de emisión",
	[`${inputs}.validationCustomIssuedDate`]: "Elige una fecha, o emítela en la fecha de envío",
	[`${inputs}.labelPaymentDue`]: "Vencimiento",
	[`${inputs}.placeholderCustomDueDate`]: "Otra fecha de vencimiento",
	[`${inputs}.validationCustomDueDate`]: "Elige el día de vencimiento",
};
