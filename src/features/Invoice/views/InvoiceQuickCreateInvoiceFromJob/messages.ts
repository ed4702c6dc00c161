import type { MessageDescriptor } from "react-intl";

const view = "features.Invoice.views.InvoiceQuickCreateInvoiceFromJob" as const;

export const messages = {
	invoiceCreateFromJob: { id: `${view}.invoiceCreateFromJob`, defaultMessage: "Jobs to invoice" },
	// The list is also empty once its last job has been billed, so this is no error.
	emptyStateMessage: {
		id: `${view}.emptyStateMessage`,
		defaultMessage: "This client has no other job to invoice.",
	},
	jobNumber: { id: `${view}.jobNumber`, defaultMessage: "Job #{jobNumber}" },
} satisfies Record<string, MessageDescriptor>;
