const view = "features.Invoice.views.InvoiceView";

export default {
	[`${view}.loadingA11yLabel`]: "cargando",
	[`${view}.invoiceTabTitle`]: "Factura",
	[`${view}.invoiceTabA11yTitle`]: "Pestaña de la factura",
	[`${view}.notesTabTitle`]: "Notas",
	[`${view}.notesTabA11yTitle`]: "Pestaña de notas",
	[`${view}.emptyNotesList`]: "La factura #{number} no tiene notas",
	[`${view}.addToInvoice`]: "Agregar a la factura",
	[`${view}.firstInvoiceCreatedOverlayTitle`]: "¡Primera factura creada!",
	[`${view}.firstInvoiceCreatedOverlayPrimaryActionButtonLabel`]: "Listo",
	[`${view}.firstInvoiceCreatedOverlayHeader`]: "Se creó la factura para {name} por {amount}",
	[`${view}.invoiceBalanceLabel`]: "Saldo de la factura",
	[`${view}.overviewSectionTitle`]: "Resumen",
	[`${view}.productServiceSectionHeading`]: "Producto / Servicio",
	[`${view}.progressScheduleBannerTextBefore`]:
		"Esta factura pertenece a un trabajo con calendario de pagos. Para cambiar los totales de los artículos, haz los cambios en el ",
	[`${view}.progressScheduleBannerTextAfter`]: " antes de generar la factura.",
	[`${view}.progressScheduleBannerLinkText`]: "trabajo #{jobNumber}",
};
