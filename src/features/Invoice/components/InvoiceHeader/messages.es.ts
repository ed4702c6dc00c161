const header = "features.Invoice.components.InvoiceHeader";

export default {
	[`${header}.invoiceTitleWithPrice`]: "Factura para {name} por {amount}",
	[`${header}.invoiceTitleWithOutPrice`]: "Factura para {name}",
	[`${header}.defaultClientName`]: "Cliente desconocido",
	[`${header}.dateSentIssuedDateLabel`]: "Aún no enviada",
	[`${header}.invoiceDue`]: "Vencimiento",
	[`${header}.invoidPaid`]: "Pagada",
	[`${header}.invoiceIssued`]: "Emitida",
	[`${header}.invoiceFinanced`]:
		"Esta factura se marcará como pagada cuando Wisetack haya enviado el dinero a tu cuenta bancaria",
	[`${header}.portionOfJob`]: "Parte del trabajo",
};
