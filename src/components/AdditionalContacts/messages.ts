/*
 * Describes the card's texts and button labels for react-intl, with English defaults.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * The check with satisfies reports a malformed message but keeps the exact keys, so a misspelt
 * name is an error where it is used.
 */
export const messages = {
	additionalContactsCardLabel: {
		id: "components.AdditionalContacts.additionalContactsCardLabel",
		defaultMessage: "Additional contacts",
	},
	billingContact: {
		id: "components.AdditionalContacts.billingContact",
		defaultMessage: "Billing contact",
	},
	call: { id: "components.AdditionalContacts.call", defaultMessage: "Call {name}" },
	email: { id: "components.AdditionalContacts.email", defaultMessage: "Email {name}" },
	contact: { id: "components.AdditionalContacts.contact", defaultMessage: "Contact" },
} satisfies Record<string, MessageDescriptor>;
