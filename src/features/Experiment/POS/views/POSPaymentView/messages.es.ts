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
	[`${actions}.deleteInvoiceA11yLabel`]: "Eliminar el registro del pago",
	[`${actions}.deleteConfirmationTitleLabel`]: "¿Eliminar el registro del pago?",
	[`${actions}.deleteConfirmationDescriptionLabel`]:
		"Este registro del pago se eliminará para siempre",
	[`${actions}.moneyIsKept`]: "El dinero no se devuelve",
	[`${actions}.dueGoesToo`]:
		"El dinero no se devuelve, y los {amount} por pagar también se eliminan",
	[`${actions}.invoiceDeletedToastLabel`]: "Registro del pago eliminado",
	[`${view}.servicesTitle`]: "Servicios",
	[`${view}.subtotalLabel`]: "Subtotal",
	[`${view}.discountLabel`]: "Descuento",
	[`${view}.taxLabel`]: "Impuesto",
	[`${view}.dueLabel`]: "Por pagar",
	[`${view}.invoiceTotalLabel`]: "Total",
	[`${details}.invoiceDetailsCardA11yLabel`]: "Detalles del pago",
	[`${details}.paymentDateTitle`]: "Fecha del pago",
	[`${details}.unpaidLabel`]: "Aún sin pagar",
};
