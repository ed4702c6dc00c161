export const messages = {
	addTaxRateLabel: {
		id: "features.Tax.components.TaxRateCreate.addTaxRateLabel",
		defaultMessage: "New tax",
	},
	saveButtonLabel: {
		id: "features.Tax.components.TaxRateCreate.saveButtonLabel",
		defaultMessage: "Save Tax",
	},
	taxNameLabel: {
		id: "features.Tax.components.TaxRateCreate.taxNameLabel",
		defaultMessage: "Tax name",
	},
	taxRateLabel: {
		id: "features.Tax.components.TaxRateCreate.taxRateLabel",
		defaultMessage: "Tax rate",
	},
	taxDescriptionLabel: {
		id: "features.Tax.components.TaxRateCreate.taxDescriptionLabel",
		defaultMessage: "Internal tax description",
	},
	serverValidationError: {
		id: "features.Tax.components.TaxRateCreate.serverValidationError",
		defaultMessage: "Tax rate cannot be saved. The following changes need to be made:",
	},
	taxRateError: {
		id: "features.Tax.components.TaxRateCreate.taxRateError",
		defaultMessage: "Enter a number greater than or equal to zero",
	},
	noTaxNameError: {
		id: "features.Tax.components.TaxRateCreate.noTaxNameError",
		defaultMessage: "Enter a name",
	},
	tooManyDecimalValues: {
		id: "features.Tax.components.TaxRateCreate.tooManyDecimalValues",
		defaultMessage: "Max of 4 decimal places",
	},
	over100Percent: {
		id: "features.Tax.components.TaxRateCreate.over100Percent",
		defaultMessage: "Enter a number less than one hundred",
	},
};
