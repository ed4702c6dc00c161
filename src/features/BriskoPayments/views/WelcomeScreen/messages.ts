const id = "features.BriskoPayments.views.WelcomeScreen";

export const messages = {
	welcomeScreenTitle: {
		id: `${id}.welcomeScreenTitle`,
		defaultMessage: "Welcome to Brisko Payments!",
	},
	finishButtonLabel: {
		id: `${id}.finishButtonLabel`,
		defaultMessage: "Finish",
	},
	finishButtonA11yLabel: {
		id: `${id}.finishButtonA11yLabel`,
		defaultMessage: "Finish",
	},
	allSetMessage: {
		id: `${id}.allSetMessage`,
		defaultMessage: "You're all set",
	},
	additionalInformation: {
		id: `${id}.additionalInformation`,
		defaultMessage:
			"Send invoices and quotes to get paid online. After your initial authorization period, you’ll receive payments within 2 business days directly to your bank account. ",
	},
	learnMoreMessage: {
		id: `${id}.learnMoreMessage`,
		defaultMessage: "Learn about payout windows.",
	},
	systemErrorMessage: {
		id: `${id}.systemErrorMessage`,
		defaultMessage: "Something went wrong. Please try again.",
	},
	imageLabel: {
		id: `${id}.imageLabel`,
		defaultMessage: "image",
	},
};
