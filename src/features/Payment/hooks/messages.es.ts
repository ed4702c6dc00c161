const view = "features.Payment.views.CollectPaymentView";

export default {
	[`${view}.cashLabel`]: "Efectivo",
	[`${view}.checkLabel`]: "Cheque",
	[`${view}.chequeLabel`]: "Cheque",
	[`${view}.otherPaymentRecordLabel`]: "Otro",
	[`${view}.manualCardEntryLabel`]: "Ingresar los datos de la tarjeta",
	[`${view}.cardReaderLabel`]: "Lector de tarjetas Brisko",
	[`${view}.tapToPayiPhoneLabel`]: "Tap to Pay en el iPhone",
	[`${view}.tapToPayAndroidLabel`]: "Tap to Pay en Android",
	[`${view}.tapToPayLabel`]: "Tap to Pay",
};
