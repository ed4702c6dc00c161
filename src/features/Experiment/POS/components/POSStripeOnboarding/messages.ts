const step = "features.Experiment.POS.components.POSStripeOnboarding";

export const messages = {
	step1Title: { id: `${step}.step1Title`, defaultMessage: "Step 1" },
	connectToStripeTitle: {
		id: `${step}.connectToStripeTitle`,
		defaultMessage: "Connect to Stripe",
	},
	connectToStripeDescription: {
		id: `${step}.connectToStripeDescription`,
		defaultMessage:
			"To collect payments, you need to set up an account and verify your identity with Stripe, our payment provider.",
	},
	connectToStripeButton: { id: `${step}.connectToStripeButton`, defaultMessage: "Continue" },
	consentText: { id: `${step}.consentText`, defaultMessage: "By continuing, you agree to " },
	dataProcessingPolicyOverlayLink: {
		id: `${step}.dataProcessingPolicyOverlayLink`,
		defaultMessage: "Brisko's data processing policy",
	},
};
