const id = "features.BriskoPayments.views.ChargesEnabled";

export const messages = {
	chargesEnabledTitle: {
		id: `${id}.chargesEnabledTitle`,
		defaultMessage: "Your clients can now pay online!",
	},
	chargesEnabledSubHeading: {
		id: `${id}.chargesEnabledSubHeading`,
		defaultMessage: "Ensure you can receive collected payments",
	},
	chargesEnabledAdditionalInformation: {
		id: `${id}.chargesEnabledAdditionalInformation`,
		defaultMessage: "To complete setup, connect your bank account.",
	},
	continueButtonLabel: {
		id: `${id}.continueButtonLabel`,
		defaultMessage: "Continue",
	},
	continueButtonA11yLabel: {
		id: `${id}.continueButtonA11yLabel`,
		defaultMessage: "Continue to connect bank account",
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
