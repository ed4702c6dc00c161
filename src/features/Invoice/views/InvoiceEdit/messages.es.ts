const details = "features.Invoice.components.InvoiceDetails.components.InvoiceDetailsUpsert";

export default {
	"features.Invoice.views.InvoiceDetails.invoiceDetailsModal": "Detalles de la factura",
	[`${details}.serverValidationError`]:
		"No se pueden guardar los detalles. Hay que cambiar lo siguiente:",
	[`${details}.saveButtonLabel`]: "Guardar detalles",
	"features.Invoice.views.InvoiceEditPaymentSettings.title": "Opciones de pago de la factura",
};
