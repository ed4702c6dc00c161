export const messages = {
	consentLabel: {
		id: "components.TOSFooter.consentLabel",
		defaultMessage: 'By tapping "{buttonText}", you agree to our',
	},
	privacyLabel: {
		id: "components.TOSFooter.privacyLabel",
		defaultMessage: "Privacy Policy",
	},
	tosLabel: {
		id: "components.TOSFooter.tosLabel",
		defaultMessage: "Terms of Service",
	},
	andLabel: { id: "components.TOSFooter.andLabel", defaultMessage: "&" },
};
