const actions = "features.Invoice.components.InvoiceActions";

export default {
	[`${actions}.invoiceActionsContainerA11yLabel`]: "Acciones de la factura",
	[`${actions}.sendA11yLabel`]: "Enviar",
	[`${actions}.resendA11yLabel`]: "Reenviar",
	[`${actions}.collectPaymentA11yLabel`]: "Cobrar",
	[`${actions}.collectSignatureA11yLabel`]: "Pedir firma",
	[`${actions}.deleteInvoiceA11yLabel`]: "Eliminar la factura",
	[`${actions}.deleteConfirmationTitleLabel`]: "¿Eliminar la factura?",
	[`${actions}.deleteConfirmationDescriptionLabel`]: "Esta factura se eliminará para siempre",
	[`${actions}.paymentIsKept`]:
		"Los {amount} pagados no se devuelven, y puede que una factura nueva no los descuente",
	[`${actions}.invoiceDeletedToastLabel`]: "Factura eliminada",
};
