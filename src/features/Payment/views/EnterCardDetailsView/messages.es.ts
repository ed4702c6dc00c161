/**
 * Spanish texts, keyed by the full message ids that messages.ts declares.
 */
const view = "features.Payment.views.EnterCardDetailsView";

export default {
	[`${view}.enterCardDetailsTitle`]: "Datos de la tarjeta",
	[`${view}.chargePaymentButton`]: "Pagar {amount}",
};
