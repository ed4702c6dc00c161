export const messages = {
	TaxRateSelector: {
		id: "components.TaxRateSelector.TaxRateSelector",
		defaultMessage: "Add tax rate",
	},
	loadingA11yLabel: {
		id: "components.TaxRateSelector.loadingA11yLabel",
		defaultMessage: "loading",
	},
	searchPlaceholder: {
		id: "components.TaxRateSelector.searchPlaceholder",
		defaultMessage: "Search tax rates",
	},
	taxRateListA11yLabel: {
		id: "components.TaxRateSelector.taxRateListA11yLabel",
		defaultMessage: "Taxes",
	},
	createTaxRateButton: {
		id: "components.TaxRateSelector.createTaxRateButton",
		defaultMessage: "Create Tax Rate",
	},
	notSaved: {
		id: "components.TaxRateSelector.notSaved",
		defaultMessage: "The tax rate couldn't be added",
	},
};
