const view = "features.Invoice.views.InvoiceQuickCreateInvoiceFromJob";

export default {
	[`${view}.invoiceCreateFromJob`]: "Trabajos por facturar",
	[`${view}.emptyStateMessage`]:
		"Algo salió mal. Vuelve a la pantalla anterior e inténtalo de nuevo.",
	[`${view}.jobNumber`]: "Trabajo n.º {jobNumber}",
};
