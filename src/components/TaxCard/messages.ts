export const messages = {
	headerTitle: { id: "components.TaxCard.headerTitle", defaultMessage: "Tax" },
	taxCardA11YLabel: {
		id: "components.TaxCard.taxCardA11YLabel",
		defaultMessage: "Tax Card Component",
	},
	taxItemRemoveButton: {
		id: "components.TaxCard.taxItemRemoveButton",
		defaultMessage: "Remove Tax Rate",
	},
	taxItemReplaceButton: {
		id: "components.TaxCard.taxItemReplaceButton",
		defaultMessage: "Replace With Another",
	},
};
