import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.ActivateNewCard.components.LastFourForm";

export const messages = {
	heading: { id: `${id}.heading`, defaultMessage: "Activate your spend card" },
	last4: { id: `${id}.last4`, defaultMessage: "Enter the last 4 digits of your card number." },
	missingCard: {
		id: `${id}.missingCard`,
		defaultMessage:
			"Don't have this? Come back to activate your card once you've received it in the mail.",
	},
	enterLast4: { id: `${id}.enterLast4`, defaultMessage: "Enter last 4 digits" },
	saveButtonLabel: { id: `${id}.saveButtonLabel`, defaultMessage: "Continue" },
	enter4Digits: { id: `${id}.enter4Digits`, defaultMessage: "Enter 4 digits" },
	specialChar: { id: `${id}.specialChar`, defaultMessage: "Remove special character" },
	invalidCard: { id: `${id}.invalidCard`, defaultMessage: "Invalid card number" },
} satisfies Record<string, MessageDescriptor>;
