const id = "features.BriskoPayments.components.PayoutAccountOverlay";

export const messages = {
	title: {
		id: `${id}.title`,
		defaultMessage: "Payout account",
	},
	connectedBank: {
		id: `${id}.connectedBank`,
		defaultMessage: "Your payouts go to this account:",
	},
	accountEnding: {
		id: `${id}.accountEnding`,
		defaultMessage: "Account ending in {last4}",
	},
	replaceExplanation: {
		id: `${id}.replaceExplanation`,
		defaultMessage:
			"If you connect another bank account, it gets all payouts from then on. Payouts that are on their way still go to this one.",
	},
	connectExplanation: {
		id: `${id}.connectExplanation`,
		defaultMessage: "Connect a bank account to receive what your clients pay online.",
	},
	whyPlaid: {
		id: `${id}.whyPlaid`,
		defaultMessage: "How banks are connected",
	},
	connectButton: {
		id: `${id}.connectButton`,
		defaultMessage: "Connect Bank Account",
	},
	replaceButton: {
		id: `${id}.replaceButton`,
		defaultMessage: "Connect Another Bank Account",
	},
};
