export const messages = {
	payoutAccountConnected: {
		id: "features.BriskoPayments.hooks.payoutAccountConnected",
		defaultMessage: "Payout account connected",
	},
};
