import type { MessageDescriptor } from "react-intl";

const view = "features.Invoice.views.InvoiceQuickCreateInvoiceFromJob" as const;

export const messages = {
	invoiceCreateFromJob: { id: `${view}.invoiceCreateFromJob`, defaultMessage: "Jobs to invoice" },
	emptyStateMessage: {
		id: `${view}.emptyStateMessage`,
		defaultMessage: "Something went wrong. Please go back to the previous screen and try again.",
	},
	jobNumber: { id: `${view}.jobNumber`, defaultMessage: "Job #{jobNumber}" },
} satisfies Record<string, MessageDescriptor>;
