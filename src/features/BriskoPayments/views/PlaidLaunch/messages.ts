const id = "features.BriskoPayments.views.PlaidLaunch";

export const messages = {
	plaidLaunchTitle: {
		id: `${id}.plaidLaunchTitle`,
		defaultMessage: "Add your bank to receive payments",
	},
	plaidLaunchSubheading: {
		id: `${id}.plaidLaunchSubheading`,
		defaultMessage: "Use your bank login",
	},
	additionalInformation: {
		id: `${id}.additionalInformation`,
		defaultMessage:
			"For the quickest and most secure set up, connect your account through bank login with our trusted financial partner.",
	},
	learnMoreMessage: {
		id: `${id}.learnMoreMessage`,
		defaultMessage: "Learn more about Plaid",
	},
	plaidLaunchButton: {
		id: `${id}.plaidLaunchButton`,
		defaultMessage: "Connect With Bank Login",
	},
	plaidLaunchButtonAccessibilityLabel: {
		id: `${id}.plaidLaunchButtonAccessibilityLabel`,
		defaultMessage: "Connect With Bank Login",
	},
	enterDetailsManuallyButton: {
		id: `${id}.enterDetailsManuallyButton`,
		defaultMessage: "Connect Manually",
	},
	enterDetailsManuallyButtonAccessibilityLabel: {
		id: `${id}.enterDetailsManuallyButtonAccessibilityLabel`,
		defaultMessage: "Connect Manually",
	},
	defaultError: {
		id: `${id}.defaultError`,
		defaultMessage: "Something went wrong. Please try again.",
	},
};
