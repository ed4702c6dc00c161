const home = "features.Experiment.POS.views.POSHome";
const progress = `${home}.components.BriskoPaymentsSetupProgress`;

export const messages = {
	collectPayment: { id: `${home}.collectPayment`, defaultMessage: "Collect payment" },
	tryDemo: { id: `${home}.tryDemo`, defaultMessage: "Try a Payment Demo" },
	unavailableMessage: {
		id: `${progress}.unavailableMessage`,
		defaultMessage:
			"You can’t take payments here yet. The owner of the account, or our support, can help.",
	},
	ownerSellsMessage: {
		id: `${progress}.ownerSellsMessage`,
		defaultMessage:
			"Only the owner of the account can start a new sale here. You can take payments for what is billed already: open it under Payments.",
	},
	startStripeSetup: {
		id: `${progress}.startStripeSetup`,
		defaultMessage: "Step 1: Connect to Stripe to collect payments",
	},
	startSetup: { id: `${progress}.startSetup`, defaultMessage: "Start Setup" },
	stripeSetupInProgress: {
		id: `${progress}.stripeSetupInProgress`,
		defaultMessage: "Step 1: Stripe still needs some answers",
	},
	continueSetup: { id: `${progress}.continueSetup`, defaultMessage: "Continue Setup" },
	stripeSetupPending: {
		id: `${progress}.stripeSetupPending`,
		defaultMessage: "Step 1: Stripe is checking your details. This can take a few days.",
	},
	additionalVerificationRequired: {
		id: `${progress}.additionalVerificationRequired`,
		defaultMessage: "Step 1: Stripe needs more details to verify you",
	},
	stripeSetupCompleted: {
		id: `${progress}.stripeSetupCompleted`,
		defaultMessage: "Step 1: You’re connected to Stripe",
	},
	startPlaidSetup: {
		id: `${progress}.startPlaidSetup`,
		defaultMessage: "Step 2: Connect your bank with Plaid to receive your money",
	},
	plaidConnectionBroken: {
		id: `${progress}.plaidConnectionBroken`,
		defaultMessage: "Step 2: The connection to your bank is broken",
	},
	fixConnection: { id: `${progress}.fixConnection`, defaultMessage: "Fix Connection" },
	plaidSetupCompleted: {
		id: `${progress}.plaidSetupCompleted`,
		defaultMessage: "Step 2: Your bank is connected",
	},
};
