import type { MessageDescriptor } from "react-intl";

export const messages = {
	verificationHeader: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verificationHeader",
		defaultMessage: "Verify your number",
	},
	verificationMessage: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verificationMessage",
		defaultMessage: "We sent a 6 digit code to your number ending in {lastFourDigits}",
	},
	tempPhoneVerificationHeader: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.tempPhoneVerificationHeader",
		defaultMessage: "Verify your new number",
	},
	tempPhoneVerificationMessage: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.tempPhoneVerificationMessage",
		defaultMessage: "We sent a 6 digit code to your new number ending in {lastFourDigits}",
	},
	validateVerificationCodeLength: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.validateVerificationCodeLength",
		defaultMessage: "Enter 6 digits",
	},
	twoStepVerificationHelpCenterInfo: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.twoStepVerificationHelpCenterInfo",
		defaultMessage: "Experiencing issues?",
	},
	twoStepVerificationHelpCenterInfoLinkText: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.twoStepVerificationHelpCenterInfoLinkText",
		defaultMessage: "Visit our Help Center",
	},
	resendCode: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.resendCode",
		defaultMessage: "Resend code",
	},
	verificationCodePlaceholder: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verificationCodePlaceholder",
		defaultMessage: "Verification code",
	},
	verificationCodeInputA11yLabel: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verificationCodeInputA11yLabel",
		defaultMessage: "Enter the two factor authentication verification code",
	},
	verifyButtonLabel: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verifyButtonLabel",
		defaultMessage: "Verify",
	},
	codeInvalidMessage: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.codeInvalidMessage",
		defaultMessage: "Incorrect code",
	},
	codeExpiredMessage: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.codeExpiredMessage",
		defaultMessage: "Code expired",
	},
	verifyLimitReachedMessage: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.verifyLimitReachedMessage",
		defaultMessage:
			"Verification paused due to multiple incorrect attempts. Please try again in 10 minutes.",
	},
	resendLimitReachedMessage: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.resendLimitReachedMessage",
		defaultMessage: "Resend limit reached. Please try again in 10 minutes.",
	},
	defaultErrorMessage: {
		id: "features.TwoFactorAuthentication.views.TwoFactorAuthenticationView.defaultErrorMessage",
		defaultMessage: "Something went wrong. Please try again.",
	},
} satisfies Record<string, MessageDescriptor>;
