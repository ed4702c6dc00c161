import type { MessageDescriptor } from "react-intl";

export const messages = {
	defaultItemA11YLabel: {
		id: "components.LimitedItemsList.defaultItemA11YLabel",
		defaultMessage: "Item {index}",
	},
} satisfies Record<string, MessageDescriptor>;
