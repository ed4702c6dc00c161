import { defineMessages } from "react-intl";

export const salespersonMessages = defineMessages({
	salespersonLabel: {
		id: "features.Salesperson.salespersonLabel",
		defaultMessage: "Salesperson",
	},
	noSalespersonText: { id: "features.Salesperson.noSalespersonText", defaultMessage: "—" },
});
