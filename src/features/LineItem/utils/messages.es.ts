export default {
	"features.Invoice.uponReceiptDueDateLabel": "Al recibirla",
	"features.Invoice.customDueDateLabel": "Personalizado",
	"features.Invoice.invoiceTotalLabel": "Total",
	"features.Invoice.invoiceNet": "A {invoiceNet} días",
};
