/**
 * Spanish texts for the confirmation screen, keyed by message id. A key has to equal the id in
 * messages.ts and not the property name there, which differs for the title.
 */
const view = "features.Payment.views.PaymentConfirmationView";

export default {
	[`${view}.paymentCompleteTitle`]: "Pago recibido",
	[`${view}.receiptConfirmationText`]: "El recibo se envió a {clientEmail}",
	[`${view}.receiptSentText`]: "El recibo se envió",
	[`${view}.sendTheReceiptLabel`]: "Enviar el recibo",
	[`${view}.paymentMethodLabel`]: "Forma de pago",
	[`${view}.achPaymentMethodLabel`]: "Banco (ACH)",
	[`${view}.totalLabel`]: "Total",
	[`${view}.includesTipLabel`]: "Incluye propina",
	[`${view}.invoiceBalanceLabel`]: "Saldo de la factura",
};
