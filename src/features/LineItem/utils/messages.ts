import type { MessageDescriptor } from "react-intl";

export const messages = {
	uponReceiptDueDateLabel: {
		id: "features.Invoice.uponReceiptDueDateLabel",
		defaultMessage: "Upon receipt",
	},
	customDueDateLabel: { id: "features.Invoice.customDueDateLabel", defaultMessage: "Custom" },
	invoiceTotalLabel: { id: "features.Invoice.invoiceTotalLabel", defaultMessage: "Total" },
	invoiceNet: { id: "features.Invoice.invoiceNet", defaultMessage: "Net {invoiceNet}" },
} satisfies Record<string, MessageDescriptor>;
