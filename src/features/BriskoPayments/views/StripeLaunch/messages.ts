const id = "features.BriskoPayments.views.StripeLaunch";

export const messages = {
	systemErrorMessage: {
		id: `${id}.systemErrorMessage`,
		defaultMessage: "Something went wrong. Please try again.",
	},
	stripeLaunchTitle: {
		id: `${id}.stripeLaunchTitle`,
		defaultMessage: "Tell us about your business",
	},
	submitInformationDetails: {
		id: `${id}.submitInformationDetails`,
		defaultMessage:
			"To collect online payments, provide details about your business to Stripe, our secure third-party payment processing partner.",
	},
	consentText: {
		id: `${id}.consentText`,
		defaultMessage: "By continuing, you agree to ",
	},
	dataProcessingPolicyOverlayLink: {
		id: `${id}.dataProcessingPolicyOverlayLink`,
		defaultMessage: "Brisko's data processing policy",
	},
	openStripeButtonLabel: {
		id: `${id}.openStripeButtonLabel`,
		defaultMessage: "Continue",
	},
	openStripeButtonA11yLabel: {
		id: `${id}.openStripeButtonA11yLabel`,
		defaultMessage: "Continue",
	},
	dataProcessingPolicyOverlayTitle: {
		id: `${id}.dataProcessingPolicy`,
		defaultMessage: "Data processing policy",
	},
	dataProcessingPolicyOverlayText: {
		id: `${id}.dataProcessingPolicyText`,
		defaultMessage:
			"Brisko may engage third-party service providers to verify our customers that use Brisko Payments. For more information about Brisko's privacy practices, please read our ",
	},
	privacyPolicyLink: {
		id: `${id}.privacyPolicyLink`,
		defaultMessage: "privacy policy",
	},
};
