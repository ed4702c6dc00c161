export default {
	"features.Invoice.uponReceiptDueDateLabel": "Al recibirla",
	"features.Invoice.customDueDateLabel": "Otra fecha",
	"features.Invoice.invoiceTotalLabel": "Total",
	"features.Invoice.invoiceNet": "A {invoiceNet} días",
};
