import type { MessageDescriptor } from "react-intl";

export const messages = {
	scheduleNotUpdated: {
		id: "features.LineItem.hooks.scheduleNotUpdated",
		defaultMessage: "The payment schedule couldn't be updated to the new total",
	},
} satisfies Record<string, MessageDescriptor>;
