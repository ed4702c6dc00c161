import type { MessageDescriptor } from "react-intl";

export const messages = {
	filter: { id: "components.FilterSearchInput.inputTextFilterButton", defaultMessage: "Filter" },
	clearFilter: {
		id: "components.FilterSearchInput.clearFilter",
		defaultMessage: "CLEAR FILTER",
	},
} satisfies Record<string, MessageDescriptor>;
