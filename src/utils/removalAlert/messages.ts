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
} satisfies Record<string, MessageDescriptor>;
