import type { MessageDescriptor } from "react-intl";

const inputs =
	"features.Invoice.components.InvoiceDetails.components.InvoiceDetailsInputs" as const;

export const messages = {
	placeholderInvoiceTitle: {
		id: `${inputs}.placeholderInvoiceTitle`,
		defaultMessage: "Invoice title",
	},
	labelIssuedDate: { id: `${inputs}.labelIssuedDate`, defaultMessage: "Issued date" },
	validationIssuedDate: {
		id: `${inputs}.validationIssuedDate`,
		defaultMessage: "Choose the issued date",
	},
	askForReview: { id: `${inputs}.askForReview`, defaultMessage: "Ask for a review" },
	askForReviewDescription: {
		id: `${inputs}.askForReviewDescription`,
		defaultMessage: "Messages sent once every 6 months",
	},
	placeholderInvoiceNumber: {
		id: `${inputs}.placeholderInvoiceNumber`,
		defaultMessage: "Invoice number",
	},
	validationRequiredNumber: {
		id: `${inputs}.validationRequiredNumber`,
		defaultMessage: "Enter an invoice number",
	},
	invoiceNumberSubLabel: {
		id: `${inputs}.invoiceNumberSubLabel`,
		defaultMessage: "Your client sees this number",
	},
	issueDateSent: { id: `${inputs}.issueDateSent`, defaultMessage: "Date sent" },
	optionCustom: { id: `${inputs}.optionCustom`, defaultMessage: "Custom" },
	placeholderCustomIssuedDate: {
		id: `${inputs}.placeholderCustomIssuedDate`,
		defaultMessage: "Custom issued date",
	},
	validationCustomIssuedDate: {
		id: `${inputs}.validationCustomIssuedDate`,
		defaultMessage: "Choose a date, or issue it on the date sent",
	},
	labelPaymentDue: { id: `${inputs}.labelPaymentDue`, defaultMessage: "Payment due" },
	placeholderCustomDueDate: {
		id: `${inputs}.placeholderCustomDueDate`,
		defaultMessage: "Custom due date",
	},
	validationCustomDueDate: {
		id: `${inputs}.validationCustomDueDate`,
		defaultMessage: "Choose the day that payment is due",
	},
} satisfies Record<string, MessageDescriptor>;
