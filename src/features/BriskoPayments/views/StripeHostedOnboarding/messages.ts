const id = "features.BriskoPayments.views.StripeHostedOnboarding";

export const messages = {
	stripeHostedOnboardingTitle: {
		id: `${id}.stripeHostedOnboardingTitle`,
		defaultMessage: "Brisko Payments Stripe Hosted Onboarding",
	},
	webviewLabel: {
		id: `${id}.webviewLabel`,
		defaultMessage: "Stripe onboarding setup",
	},
	busyLabel: {
		id: `${id}.busyLabel`,
		defaultMessage: "loading",
	},
	systemErrorMessage: {
		id: `${id}.systemErrorMessage`,
		defaultMessage: "This page could not load. Check your connection and try again.",
	},
	retry: {
		id: `${id}.retry`,
		defaultMessage: "Try Again",
	},
};
