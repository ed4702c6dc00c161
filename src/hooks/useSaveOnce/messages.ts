import type { MessageDescriptor } from "react-intl";

export const messages = {
	savedBefore: {
		id: "hooks.useSaveOnce.savedBefore",
		defaultMessage: "What you had entered before was saved",
	},
} satisfies Record<string, MessageDescriptor>;
