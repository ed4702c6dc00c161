const view = "features.Experiment.POS.views.POSCheckout.PaymentConfirmation";

export const messages = {
	heading: { id: `${view}.heading`, defaultMessage: "Confirm amount" },
	subtotal: { id: `${view}.subtotal`, defaultMessage: "Subtotal" },
	total: { id: `${view}.total`, defaultMessage: "Total" },
	checkPending: {
		id: `${view}.checkPending`,
		defaultMessage: "You can take payments once your {paymentPlatform} check clears",
	},
	newTotal: {
		id: `${view}.newTotal`,
		defaultMessage: "{total} is due now. Nothing has been charged yet.",
	},
	collectDetails: { id: `${view}.collectDetails`, defaultMessage: "Collect Payment Details" },
	demoDisclaimer: {
		id: `${view}.demoDisclaimer`,
		defaultMessage: "This will play a quick demo video. No charge will be made.",
	},
	watchDemo: { id: `${view}.watchDemo`, defaultMessage: "Watch Payment Demo" },
};
