/**
 * Spanish texts for the outcome screens, looked up by message id. The paymentAmount placeholder
 * must keep its name, since ReceivedAmount fills it by that name.
 */
const view = "features.Payment.views.PaymentOutcomeView";

/**
 * The key ending in paymentRecordedText belongs to the failure message for offline payments,
 * declared as paymentFailedRecordedText, so its text has to say that recording failed.
 */
export default {
	[`${view}.paymentCompleteTitle`]: "Pago realizado",
	[`${view}.paymentIncompleteTitle`]: "Pago sin completar",
	[`${view}.paymentRecordedHeading`]: "Pago registrado",
	[`${view}.paymentSuccessfulHeading`]: "Pago recibido",
	[`${view}.paymentSuccessfulText`]: "Se recibió un pago de {paymentAmount}",
	[`${view}.paymentSuccessfulRecordedText`]: "Se registró un pago de {paymentAmount}",
	[`${view}.paymentFailedHeading`]: "El pago no se hizo",
	[`${view}.paymentFailedSubText`]: "La tarjeta fue rechazada.\nContacta al banco que la emitió.",
	[`${view}.paymentRecordedText`]: "No se pudo registrar el pago",
	[`${view}.receiptConfirmationText`]: "El recibo se envió a",
	[`${view}.tryAgainLabel`]: "Reintentar",
	[`${view}.backToPaymentMethodLabel`]: "Elegir otra forma de pago",
	[`${view}.requestOnlinePaymentLabel`]: "Pedir el pago en línea",
};
