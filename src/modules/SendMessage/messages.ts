import type { MessageDescriptor } from "react-intl";

export const messages = {
	textChangedTitle: {
		id: "modules.SendMessage.textChangedTitle",
		defaultMessage: "Something has changed since this was written",
	},
	textChangedDetails: {
		id: "modules.SendMessage.textChangedDetails",
		defaultMessage: "Please check the text, above all the amounts, and send it then.",
	},
} satisfies Record<string, MessageDescriptor>;
