const view = "features.Experiment.POS.views.POSPayments";

export default {
	[`${view}.paymentsTitle`]: "Cobros",
	[`${view}.tryPaymentDemoButtonLabel`]: "Probar un cobro de demostración",
};
