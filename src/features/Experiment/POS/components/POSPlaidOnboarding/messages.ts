const step = "features.Experiment.POS.components.POSPlaidOnboarding";

export const messages = {
	continueButton: { id: `${step}.continueButton`, defaultMessage: "Continue" },
	stepTitle: { id: `${step}.stepTitle`, defaultMessage: "Step 2" },
	connectToPlaidTitle: { id: `${step}.connectToPlaidTitle`, defaultMessage: "Connect to Plaid" },
	connectToPlaidDescription: {
		id: `${step}.connectToPlaidDescription`,
		defaultMessage:
			"To deposit your payment to your bank account, you will need to provide your details through Plaid.",
	},
};
