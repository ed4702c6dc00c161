import type { MessageDescriptor } from "react-intl";

export const messages = {
	LineItemSearch: {
		id: "features.LineItem.components.LineItemSelector.LineItemSearch",
		defaultMessage: "Add line item",
	},
	createLineItem: {
		id: "features.LineItem.components.LineItemSelector.createLineItem",
		defaultMessage: "Create Line Item",
	},
	lineItemSearchA11YHint: {
		id: "features.LineItem.components.LineItemSelector.lineItemSearchA11YHint",
		defaultMessage: "Search for products and services",
	},
	lineitemSearchA11YLabel: {
		id: "features.LineItem.components.LineItemSelector.lineitemSearchA11YLabel",
		defaultMessage: "Search",
	},
	searchLineItem: {
		id: "features.LineItem.components.LineItemSelector.searchLineItem",
		defaultMessage: "Search line items",
	},
	serverValidationError: {
		id: "features.LineItem.components.LineItemSelector.serverValidationError",
		defaultMessage: "An error has occurred adding the line item",
	},
	serverNetworkError: {
		id: "features.LineItem.components.LineItemSelector.serverNetworkError",
		defaultMessage: "Network Error",
	},
	networkError: {
		id: "features.LineItem.components.LineItemSelector.components.TopBanner.networkError",
		defaultMessage: "Could not load line items. Refresh to try again",
	},
	selected: {
		id: "features.LineItem.components.LineItemSelector.components.MultiSelectSearchFooter.selected",
		defaultMessage: "{selectedCount} selected",
	},
	deselectAll: {
		id: "features.LineItem.components.LineItemSelector.components.MultiSelectSearchFooter.deselectAll",
		defaultMessage: "Deselect All",
	},
	lineItemList: {
		id: "features.LineItem.components.LineItemSelector.components.LineItemList.lineItemList",
		defaultMessage: "Line Item List",
	},
	emptyList: {
		id: "features.LineItem.components.LineItemSelector.components.LineItemList.emptyList",
		defaultMessage: "No line items found.",
	},
	emptySearch: {
		id: "features.LineItem.components.LineItemSelector.components.LineItemList.emptySearch",
		defaultMessage: 'No line items found with "{searchTerm}"',
	},
	addTyped: {
		id: "features.LineItem.components.LineItemSelector.components.LineItemList.addTyped",
		defaultMessage: 'Add "{searchTerm}"',
	},
} satisfies Record<string, MessageDescriptor>;
