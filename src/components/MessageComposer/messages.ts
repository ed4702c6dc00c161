import type { MessageDescriptor } from "react-intl";

export const messages = {
	ComposerSearchLabel: {
		id: "components.MessageComposer.ComposerSearchLabel",
		defaultMessage: "To:",
	},
	SendToButtonLabel: {
		id: "components.MessageComposer.SendToButtonLabel",
		defaultMessage: "Send to {phoneNumber}",
	},
	dismissRecipientButton: {
		id: "components.MessageComposer.dismissRecipientButton",
		defaultMessage: "Dismiss recipient",
	},
} satisfies Record<string, MessageDescriptor>;
