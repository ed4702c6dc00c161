import type { MessageDescriptor } from "react-intl";

export const messages = {
	cardTitle: {
		id: "components.PaymentSettingsCard.cardtitle",
		defaultMessage: "{object} payment settings",
	},
	paymentSettingsCardA11yLabel: {
		id: "components.PaymentSettingsCard.paymentSettingsCardA11yLabel",
		defaultMessage: "Online payment settings",
	},
	creditCardPaymentsTitle: {
		id: "components.PaymentSettingsCard.creditCardPaymentsTitle",
		defaultMessage: "Accept card payments",
	},
	bankPaymentsTitle: {
		id: "components.PaymentSettingsCard.bankPaymentsTitle",
		defaultMessage: "Accept bank payments (ACH)",
	},
	partialPaymentsTitle: {
		id: "components.PaymentSettingsCard.partialPaymentsTitle",
		defaultMessage: "Accept partial payments",
	},
	mandatoryPaymentMethodOnFileTitle: {
		id: "components.PaymentSettingsCard.mandatoryPaymentMethodOnFileTitle",
		defaultMessage: "Require payment method to be saved on file",
	},
	yes: { id: "components.PaymentSettingsCard.yes", defaultMessage: "Yes" },
} satisfies Record<string, MessageDescriptor>;
