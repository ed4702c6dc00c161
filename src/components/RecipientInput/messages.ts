import type { MessageDescriptor } from "react-intl";

const input = "components.RecipientInput";

export const messages = {
	dismissRecipientButton: {
		id: `${input}.dismissRecipientButton`,
		defaultMessage: "{recipient}. Press to dismiss recipient",
	},
	addRecipient: {
		id: "features.EmailCommunication.views.SendByEmail.components.AnimatedInputFocusButton.addRecipient",
		defaultMessage: "Add recipient",
	},
	primaryContact: { id: `${input}.primaryContact`, defaultMessage: "Primary Contact" },
	billingContact: { id: `${input}.billingContact`, defaultMessage: "Billing Contact" },
	primaryAndBillingContact: {
		id: `${input}.primaryAndBillingContact`,
		defaultMessage: "Primary & Billing Contact",
	},
} satisfies Record<string, MessageDescriptor>;
