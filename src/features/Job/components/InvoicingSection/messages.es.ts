const details = "features.Job.components.InvoiceDetailsCard";
const invoices = "features.Job.components.InvoicesCard";
const overview = "features.Job.views.JobView.components.JobOverview";

export default {
	[`${details}.invoiceDetailsCardA11YLabel`]: "Datos de facturación",
	[`${details}.invoiceTypeTitle`]: "Tipo",
	[`${details}.invoiceFrequencyTitle`]: "Frecuencia",
	[`${details}.billingStrategyFixedPrice`]: "Precio fijo",
	[`${details}.billingStrategyVisitBased`]: "Por visita",
	[`${details}.frequencyVisitComplete`]: "Al completar una visita",
	[`${details}.frequencyJobClosed`]: "Al cerrar el trabajo",
	[`${details}.frequencyNoReminder`]: "No recordarme que facture",
	[`${invoices}.invoiceCardA11YLabel`]: "Facturas",
	[`${invoices}.invoices`]: "Facturas",
	[`${invoices}.invoicePrimaryTextDefault`]: "Factura #{number}",
	[`${invoices}.noInvoicesText`]: "Todavía no se ha hecho ninguna factura",
	[`${overview}.invoicingHeading`]: "Facturación",
	[`${overview}.paymentsSectionHeader`]: "Pagos",
	[`${overview}.noPaymentsText`]: "Todavía no se ha hecho ningún pago",
};
