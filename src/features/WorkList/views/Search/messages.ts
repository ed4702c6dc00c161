import type { MessageDescriptor } from "react-intl";

export const messages = {
	search: { id: "features.WorkList.views.Search.search", defaultMessage: "Search" },
	recentlyActiveListLabel: {
		id: "features.WorkList.views.Search.recentlyActiveListLabel",
		defaultMessage: "Recently active",
	},
} satisfies Record<string, MessageDescriptor>;
