import type { MessageDescriptor } from "react-intl";

export const messages = {
	subheadingText: {
		id: "features.SetupWizard.views.Profile.SetupWizard.Profile.subheadingText",
		defaultMessage:
			"We’ll use your name and number to set up your account and personalize your experience.",
	},
	namePlaceholder: {
		id: "features.SetupWizard.views.Profile.SetupWizard.Profile.namePlaceholder",
		defaultMessage: "Full name",
	},
	phoneNumberLabel: {
		id: "features.SetupWizard.views.Profile.SetupWizard.Profile.phoneNumberLabel",
		defaultMessage: "Phone number",
	},
	smsMarketingDescription: {
		id: "features.SetupWizard.views.Profile.SetupWizard.Profile.smsMarketingDescription",
		defaultMessage:
			"I agree to receive automated SMS messages from Brisko, including updates and offers. Message and data rates may apply. Message frequency varies. Reply HELP for help and STOP to cancel. View our ",
	},
	privacyPolicyLabel: {
		id: "features.SetupWizard.views.Profile.SetupWizard.Profile.privacyPolicyLabel",
		defaultMessage: "Privacy Policy",
	},
	termsOfServiceLabel: {
		id: "features.SetupWizard.views.Profile.SetupWizard.Profile.termsOfServiceLabel",
		defaultMessage: "Terms of Service.",
	},
} satisfies Record<string, MessageDescriptor>;
