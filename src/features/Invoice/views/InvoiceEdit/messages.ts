export const messages = {
	detailsTitle: {
		id: "features.Invoice.views.InvoiceDetails.invoiceDetailsModal",
		defaultMessage: "Invoice details",
	},
	detailsNotSaved: {
		id: "features.Invoice.components.InvoiceDetails.components.InvoiceDetailsUpsert.serverValidationError",
		defaultMessage: "Invoice Details cannot be saved. The following changes need to be made:",
	},
	saveDetails: {
		id: "features.Invoice.components.InvoiceDetails.components.InvoiceDetailsUpsert.saveButtonLabel",
		defaultMessage: "Save Details",
	},
	paymentSettingsTitle: {
		id: "features.Invoice.views.InvoiceEditPaymentSettings.title",
		defaultMessage: "Invoice Payment Settings",
	},
};
