import type { MessageDescriptor } from "react-intl";

const header = "features.Invoice.components.InvoiceHeader" as const;

export const messages = {
	invoiceTitleWithPrice: {
		id: `${header}.invoiceTitleWithPrice`,
		defaultMessage: "Invoice for {name} for {amount}",
	},
	invoiceTitleWithOutPrice: {
		id: `${header}.invoiceTitleWithOutPrice`,
		defaultMessage: "Invoice for {name}",
	},
	defaultClientName: { id: `${header}.defaultClientName`, defaultMessage: "Unknown Client" },
	dateSentIssuedDateLabel: {
		id: `${header}.dateSentIssuedDateLabel`,
		defaultMessage: "Not sent yet",
	},
	invoiceDue: { id: `${header}.invoiceDue`, defaultMessage: "Due" },
	invoidPaid: { id: `${header}.invoidPaid`, defaultMessage: "Paid" },
	invoiceIssued: { id: `${header}.invoiceIssued`, defaultMessage: "Issued" },
	invoiceFinanced: {
		id: `${header}.invoiceFinanced`,
		defaultMessage:
			"This invoice will automatically be marked as paid when the funds have been sent to your bank account by Wisetack",
	},
	portionOfJob: { id: `${header}.portionOfJob`, defaultMessage: "Portion of job" },
} satisfies Record<string, MessageDescriptor>;
