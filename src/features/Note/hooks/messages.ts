import type { MessageDescriptor } from "react-intl";

export const messages = {
	pciComplianceCreditCardDetectedError: {
		id: "features.Note.hooks.pciComplianceCreditCardDetectedError",
		defaultMessage:
			"Your note could not be saved. Credit card information cannot be entered and stored in a note.",
	},
	refused: {
		id: "features.Note.hooks.refused",
		defaultMessage: "Your note could not be saved. It waits behind “Add Note”.",
	},
} satisfies Record<string, MessageDescriptor>;
