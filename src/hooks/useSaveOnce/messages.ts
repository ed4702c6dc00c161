import type { MessageDescriptor } from "react-intl";

export const messages = {
	savedTooTitle: {
		id: "hooks.useSaveOnce.savedTooTitle",
		defaultMessage: "What you had entered before was saved",
	},
	savedTooDescription: {
		id: "hooks.useSaveOnce.savedTooDescription",
		defaultMessage: "Please check whether you still need it.",
	},
} satisfies Record<string, MessageDescriptor>;
