/**
 * Holds the Spanish texts for the review details, keyed by message id. Each key has to equal an id
 * in messages.ts, and placeholders such as {number} or {month} keep their English names, because
 * the code fills them in by name.
 */
const components = "features.Payment.components";
const review = `${components}.BriskoPaymentsReviewDetails`;

export default {
	[`${components}.PaymentInformationSection.clientTitle`]: "Cliente",
	[`${components}.PaymentInformationSection.paymentAmountTitle`]: "Monto del pago",
	[`${components}.PaymentInformationSection.paymentAppliesToTitle`]: "El pago es para",
	[`${components}.PaymentInformationSection.invoice`]: "Factura {number}",
	[`${components}.PaymentInformationSection.quote`]: "Presupuesto {number}",
	[`${review}.paymentMethodHeader`]: "Forma de pago",
	[`${review}.CardReaderReviewDetails.cardReaderReview`]: "Lector de tarjetas Brisko",
	[`${review}.EnterCardDetails.enterCardDetailsHeader`]: "Datos de la tarjeta",
	[`${review}.VaultedPaymentMethodDetails.expiry`]: "Vence {month}/{year}",
};
