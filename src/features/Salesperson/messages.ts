export const salespersonMessages = {
	salespersonLabel: {
		id: "features.Salesperson.salespersonLabel",
		defaultMessage: "Salesperson",
	},
	noSalespersonText: { id: "features.Salesperson.noSalespersonText", defaultMessage: "—" },
	defaultPlaceholderText: {
		id: "features.Salesperson.defaultPlaceholderText",
		defaultMessage: "Please select",
	},
	loadingPlaceholderText: {
		id: "features.Salesperson.loadingPlaceholderText",
		defaultMessage: "Loading...",
	},
	errorPlaceholderText: {
		id: "features.Salesperson.errorPlaceholderText",
		defaultMessage: "Error loading options",
	},
	nobody: { id: "features.Salesperson.nobody", defaultMessage: "None" },
};
