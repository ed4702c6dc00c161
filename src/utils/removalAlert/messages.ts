import type { MessageDescriptor } from "react-intl";

export const messages = {
	editWarningTitle: {
		id: "features.Quote.utils.editWarningTitle",
		defaultMessage: "Confirm edit",
	},
	editWarningMessage: {
		id: "features.Quote.utils.editWarningMessage",
		defaultMessage: "Editing a signed quote will remove the client signature.",
	},
	editConfirmButton: { id: "features.Quote.utils.editConfirmButton", defaultMessage: "Confirm" },
	editCancelButton: { id: "features.Quote.utils.editCancelButton", defaultMessage: "Cancel" },
} satisfies Record<string, MessageDescriptor>;
