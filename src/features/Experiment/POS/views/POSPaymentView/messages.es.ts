const view = "features.Experiment.POS.views.POSPayments.POSPaymentView";
const header = `${view}.components.InvoiceHeader`;
const actions = `${view}.components.InvoiceActions`;
const details = `${view}.components.InvoiceDetailsCard`;

export default {
	[`${view}.loadingA11yLabel`]: "cargando",
	[`${header}.invoiceTitleWithPrice`]: "{name} por {amount}",
	[`${header}.invoiceTitleWithOutPrice`]: "{name}",
	[`${header}.defaultClientName`]: "Cliente desconocido",
	[`${actions}.invoiceActionsContainerA11yLabel`]: "Acciones de la factura",
	[`${actions}.resendA11yLabel`]: "Reenviar",
	[`${actions}.deleteInvoiceA11yLabel`]: "Eliminar el registro del cobro",
	[`${actions}.deleteConfirmationTitleLabel`]: "¿Eliminar el registro del cobro?",
	[`${actions}.deleteConfirmationDescriptionLabel`]:
		"Este registro del cobro se eliminará para siempre",
	[`${actions}.invoiceDeletedToastLabel`]: "Registro del cobro eliminado",
	[`${view}.servicesTitle`]: "Servicios",
	[`${view}.subtotalLabel`]: "Subtotal",
	[`${view}.discountLabel`]: "Descuento",
	[`${view}.taxLabel`]: "Impuesto",
	[`${view}.invoiceTotalLabel`]: "Total",
	[`${details}.invoiceDetailsCardA11yLabel`]: "Detalles del cobro",
	[`${details}.paymentDateTitle`]: "Fecha del cobro",
	[`${details}.unpaidLabel`]: "Aún sin pagar",
};
