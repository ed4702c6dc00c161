const view = "features.Experiment.POS.components.POSPaymentsReady";

export const messages = {
	title: {
		id: `${view}.posPaymentsReadyModalTitle`,
		defaultMessage: "You’re all set to start receiving real payments",
	},
	gotItButton: { id: `${view}.posPaymentsReadyModalButton`, defaultMessage: "Got it" },
};
