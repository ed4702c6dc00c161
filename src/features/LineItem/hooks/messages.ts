import type { MessageDescriptor } from "react-intl";

export const messages = {
	addedBeforeTitle: {
		id: "features.LineItem.hooks.addedBeforeTitle",
		defaultMessage: "Your first try went through too",
	},
	addedBeforeDescription: {
		id: "features.LineItem.hooks.addedBeforeDescription",
		defaultMessage:
			"{lines} {count, plural, one {was} other {were}} added then. Remove what you no longer want.",
	},
	scheduleNotUpdated: {
		id: "features.LineItem.hooks.scheduleNotUpdated",
		defaultMessage: "The payment schedule couldn't be updated to the new total",
	},
} satisfies Record<string, MessageDescriptor>;
