const view = "features.Payment.views.PaymentOutcomeView";

export default {
	[`${view}.closeButtonLabel`]: "Cerrar",
	[`${view}.doneButtonLabel`]: "Listo",
	[`${view}.viewReceiptLabel`]: "Ver recibo",
	[`${view}.paymentDetailsNotAvailableForReceiptView`]: "No hay datos del pago para el recibo",
};
