const view = "features.Experiment.POS.views.POSDemoPayment";

export const messages = {
	film: { id: `${view}.film`, defaultMessage: "A card is held to a phone and pays" },
	finishDemo: { id: `${view}.finishDemo`, defaultMessage: "Finish Payment Demo" },
	demoComplete: {
		id: `${view}.demoComplete`,
		defaultMessage: "Demo complete – it's that easy",
	},
	whatFollows: {
		id: `${view}.whatFollows`,
		defaultMessage:
			"After taking a real payment, you'll be able to collect your client's details to send a receipt and save them in Brisko.",
	},
	connectToStripe: {
		id: `${view}.connectToStripe`,
		defaultMessage: "Up Next: Connect to Stripe",
	},
};
