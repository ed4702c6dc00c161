const view = "features.Experiment.POS.views.POSCheckout.PaymentConfirmation";

export default {
	[`${view}.heading`]: "Confirmar monto",
	[`${view}.subtotal`]: "Subtotal",
	[`${view}.total`]: "Total",
	[`${view}.checkPending`]: "Podrás cobrar cuando termine la revisión de {paymentPlatform}",
	[`${view}.newTotal`]: "Ahora se deben {total}. Aún no se ha cobrado nada.",
	[`${view}.collectDetails`]: "Datos del pago",
	[`${view}.demoDisclaimer`]: "Se mostrará una breve demo. No se cobrará nada.",
	[`${view}.watchDemo`]: "Ver la demo de cobro",
};
