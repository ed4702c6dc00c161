import type { MessageDescriptor } from "react-intl";

export const messages = {
	pciComplianceCreditCardDetectedError: {
		id: "features.Note.hooks.pciComplianceCreditCardDetectedError",
		defaultMessage:
			"Your note could not be saved. Credit card information cannot be entered and stored in a note.",
	},
} satisfies Record<string, MessageDescriptor>;
