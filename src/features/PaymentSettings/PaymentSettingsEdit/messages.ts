import type { MessageDescriptor } from "react-intl";

const content = "features.PaymentSettings.PaymentSettingsEditFormContent" as const;

export const messages = {
	savePaymentSettingsButton: {
		id: "features.PaymentSettings.savePaymentSettingsButton",
		defaultMessage: "Save Payment Settings",
	},
	serverValidationError: {
		id: "features.PaymentSettings.serverValidationError",
		defaultMessage: "Payment settings can't be saved. The following changes need to be made:",
	},
	onlinePaymentSettingsHeader: {
		id: `${content}.onlinePaymentSettingsHeader`,
		defaultMessage: "{object} payment settings",
	},
	creditCardPaymentsTitle: {
		id: `${content}.creditCardPaymentsTitle`,
		defaultMessage: "Accept card payments",
	},
	bankPaymentsTitle: {
		id: `${content}.bankPaymentsTitle`,
		defaultMessage: "Accept bank payments (ACH)",
	},
	learnMoreInTheHelpCenter: {
		id: `${content}.learnMoreInTheHelpCenter`,
		defaultMessage: "Learn more in the help center",
	},
	partialPaymentsTitle: {
		id: `${content}.partialPaymentsTitle`,
		defaultMessage: "Accept partial payments",
	},
	mandatoryPaymentMethodOnFileLabel: {
		id: `${content}.mandatoryPaymentMethodOnFileLabel`,
		defaultMessage: "Require payment method to be saved on file",
	},
	mandatoryPaymentMethodOnFileErrorText: {
		id: `${content}.mandatoryPaymentMethodOnFileErrorText`,
		defaultMessage: "You must enable a payment method above to use this option",
	},
	secondaryText: {
		id: `${content}.onlinePaymentsToggle.onlinePaymentSettings.secondaryText`,
		defaultMessage: "Updating payment options on this {object} won't change your ",
	},
	linkText: {
		id: `${content}.onlinePaymentsToggle.onlinePaymentSettings.linkText`,
		defaultMessage: "default payment preferences",
	},
} satisfies Record<string, MessageDescriptor>;
