import type { MessageDescriptor } from "react-intl";

const card = "features.LineItem.components.LineItemsCard";
const row = "features.LineItem.components.LineItemListElement";

export const messages = {
	lineItemsCardA11YLabel: {
		id: `${card}.lineItemsCardA11YLabel`,
		defaultMessage: "Job line items card",
	},
	lineItemsCardTitleA11YLabel: {
		id: `${card}.lineItemsCardTitleA11YLabel`,
		defaultMessage: "Line items",
	},
	subtotal: { id: `${card}.subtotal`, defaultMessage: "Subtotal" },
	nonTaxable: { id: `${row}.nonTaxable`, defaultMessage: "Non-taxable" },
	optional: { id: `${row}.optional`, defaultMessage: "Optional" },
	recommended: { id: `${row}.recommended`, defaultMessage: "Recommended" },
	itemTotal: { id: `${row}.itemTotal`, defaultMessage: "Item total: {amount}" },
	dueThisInvoice: { id: `${row}.dueThisInvoice`, defaultMessage: "Due this invoice" },
	viewImage: { id: `${row}.viewImage`, defaultMessage: "View picture" },
} satisfies Record<string, MessageDescriptor>;
