export const messages = {
	setupHeader: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.setupHeader",
		defaultMessage: "Secure your account",
	},
	setupMessage: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.setupMessage",
		defaultMessage: "We'll send you a code so we can confirm that it's you",
	},
	twoStepVerificationHelpCenterInfo: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.twoStepVerificationHelpCenterInfo",
		defaultMessage: "To learn more",
	},
	twoStepVerificationHelpCenterInfoLinkText: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.twoStepVerificationHelpCenterInfoLinkText",
		defaultMessage: "visit our Help Center",
	},
	validatePhoneNumberLength: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.validatePhoneNumber",
		defaultMessage: "Enter a phone number",
	},
	sendCodeButtonLabel: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.sendCodeButtonLabel",
		defaultMessage: "Send Code",
	},
	serverTwoFactorErrorTempPhone: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.serverTwoFactorErrorTempPhone",
		defaultMessage: "Phone number could not be updated. Please try again later",
	},
	phoneNumberPlaceholder: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.phoneNumberPlaceholder",
		defaultMessage: "Mobile phone number",
	},
	validPhoneNumberRequired: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.validPhoneNumberRequired",
		defaultMessage: "Invalid phone number",
	},
	defaultErrorMessage: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationSetupView.defaultErrorMessage",
		defaultMessage: "Something went wrong. Please try again.",
	},
};
