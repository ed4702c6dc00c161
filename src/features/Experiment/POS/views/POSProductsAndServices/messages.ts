import type { MessageDescriptor } from "react-intl";

const view = "features.Experiment.POS.views.POSProductsAndServices.POSProductsAndServices" as const;

export const messages = {
	title: { id: `${view}.title`, defaultMessage: "Products & Services" },
	searchPlaceholder: { id: `${view}.searchPlaceholder`, defaultMessage: "Search line items" },
	searchA11YLabel: {
		id: `${view}.searchA11YLabel`,
		defaultMessage: "Search products and services",
	},
	searchA11YHint: {
		id: `${view}.searchA11YHint`,
		defaultMessage: "Type to search for products and services",
	},
	createProductOrService: {
		id: `${view}.createProductOrService`,
		defaultMessage: "Create product or service",
	},
} satisfies Record<string, MessageDescriptor>;
