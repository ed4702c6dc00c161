const view = "features.Invoice.views.InvoiceQuickCreateInvoiceFromJob";

export default {
	[`${view}.invoiceCreateFromJob`]: "Trabajos por facturar",
	[`${view}.emptyStateMessage`]: "Este cliente no tiene otro trabajo por facturar.",
	[`${view}.jobNumber`]: "Trabajo #{jobNumber}",
};
