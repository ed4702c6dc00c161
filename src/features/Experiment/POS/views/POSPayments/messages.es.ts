const view = "features.Experiment.POS.views.POSPayments";

export default {
	[`${view}.paymentsTitle`]: "Pagos",
	[`${view}.tryPaymentDemoButtonLabel`]: "Probar una demo de cobro",
};
