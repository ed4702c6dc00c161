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
	productNotSaved: {
		id: "features.LineItem.hooks.productNotSaved",
		defaultMessage: "{name} couldn't be saved to your products and services",
	},
	scheduleNotUpdated: {
		id: "features.LineItem.hooks.scheduleNotUpdated",
		defaultMessage: "The payment schedule couldn't be updated to the new total",
	},
} satisfies Record<string, MessageDescriptor>;
