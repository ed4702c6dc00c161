import type { MessageDescriptor } from "react-intl";

const changed = "features.Quote.hooks.statusChanged" as const;

export const messages = {
	statusChangedTitle: { id: `${changed}.title`, defaultMessage: "Archive Quote?" },
	statusChangedDescription: {
		id: `${changed}.description`,
		defaultMessage: "Its status has changed. It is “{status}” now.",
	},
	archive: { id: `${changed}.archive`, defaultMessage: "Archive" },
} satisfies Record<string, MessageDescriptor>;
