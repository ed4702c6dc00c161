import type { MessageDescriptor } from "react-intl";

const card = "features.Invoice.components.InvoiceDetails.components.InvoiceDetailsCard" as const;

export const messages = {
	invoiceDetailsCardA11yLabel: {
		id: `${card}.invoiceDetailsCardA11yLabel`,
		defaultMessage: "Invoice Details",
	},
	invoiceDetailsDefaultTitle: {
		id: `${card}.invoiceDetailsDefaultTitle`,
		defaultMessage: "Invoice title",
	},
	issedDateTitle: { id: `${card}.issedDateTitle`, defaultMessage: "Issued date" },
	paymentDueTitle: { id: `${card}.paymentDueTitle`, defaultMessage: "Payment due" },
	invoiceNumberTitle: { id: `${card}.invoiceNumberTitle`, defaultMessage: "Invoice number" },
	reviewTitle: { id: `${card}.reviewTitle`, defaultMessage: "Ask for a review" },
	yes: { id: `${card}.yes`, defaultMessage: "Yes" },
	no: { id: `${card}.no`, defaultMessage: "No" },
	nextReview: { id: `${card}.nextReview`, defaultMessage: "Next available {nextReviewDate}" },
	dateSentIssuedDateLabel: {
		id: `${card}.dateSentIssuedDateLabel`,
		defaultMessage: "Date sent",
	},
} satisfies Record<string, MessageDescriptor>;
