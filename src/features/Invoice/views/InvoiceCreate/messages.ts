import type { MessageDescriptor } from "react-intl";

const view = "features.Invoice.views.InvoiceCreate" as const;
const content = `${view}.components.InvoiceCreateFormContent.components` as const;
const buttons = `${view}.components.InvoiceCreateSaveButton` as const;
const overview = `${content}.InvoiceCreateOverviewSection` as const;
const jobs = `${content}.InvoiceCreateQuickCreateInvoiceFromJobCta` as const;
const sample = `${view}.components.InvoiceCreatePreFillOptionsBottomSheet` as const;

export const messages = {
	invoiceCreate: { id: `${view}.invoiceCreate`, defaultMessage: "New Invoice" },
	serverValidationError: {
		id: `${view}.serverValidationError`,
		defaultMessage: "Form can't be saved.",
	},
	lineItemsValidationError: {
		id: `${view}.lineItemsValidationError`,
		defaultMessage: "Add at least one line item",
	},
	clientValidationError: { id: `${view}.clientValidationError`, defaultMessage: "Add client" },
	billedToSectionHeading: { id: `${view}.billedToSectionHeading`, defaultMessage: "Billed to" },
	productServiceSectionHeading: {
		id: `${view}.productServiceSectionHeading`,
		defaultMessage: "Product / Service",
	},
	addToInvoice: { id: `${view}.addToInvoice`, defaultMessage: "Add to Invoice" },
	savedBeforeTitle: {
		id: `${view}.savedBeforeTitle`,
		defaultMessage: "This invoice had been saved already",
	},
	savedBeforeDescription: {
		id: `${view}.savedBeforeDescription`,
		defaultMessage: "What you changed since then isn't in it yet. Please add it to the invoice.",
	},
	saveButtonLabel: { id: `${buttons}.saveButtonLabel`, defaultMessage: "Save" },
	reviewAndSendButtonLabel: {
		id: `${buttons}.reviewAndSendButtonLabel`,
		defaultMessage: "Review and Send",
	},
	overviewSection: { id: `${overview}.overviewSection`, defaultMessage: "Overview" },
	placeholderInvoiceTitle: {
		id: `${overview}.placeholderInvoiceTitle`,
		defaultMessage: "Invoice title",
	},
	askForReview: { id: `${overview}.askForReview`, defaultMessage: "Ask for a review" },
	askForReviewDescription: {
		id: `${overview}.askForReviewDescription`,
		defaultMessage: "Messages sent once every 6 months",
	},
	invoiceFromJobButton: {
		id: `${jobs}.invoiceFromJobButton`,
		defaultMessage: "Create Invoice from a Job",
	},
	invoiceFromJobTitle: {
		id: `${jobs}.InvoiceFromJobTitle`,
		defaultMessage: "{count} jobs ready to be invoiced",
	},
	invoiceFromSingularJobTitle: {
		id: `${jobs}.InvoiceFromSingularJobTitle`,
		defaultMessage: "{count} job ready to be invoiced",
	},
	menuHeading: { id: `${sample}.heading`, defaultMessage: "Your first invoice" },
	sendToSelfHeading: { id: `${sample}.sendToSelfHeading`, defaultMessage: "See a sample invoice" },
	sendToSelfDescription: {
		id: `${sample}.sendToSelfDescription`,
		defaultMessage: "Send it to yourself to see what your clients will get",
	},
	sendToClientHeading: {
		id: `${sample}.sendToClientHeading`,
		defaultMessage: "Start a blank invoice",
	},
	sendToClientDescription: {
		id: `${sample}.sendToClientDescription`,
		defaultMessage: "Bill a client for your work",
	},
	menuWaiting: {
		id: `${sample}.components.MenuLoader.activityIndicatorMessage`,
		defaultMessage: "Creating an awesome invoice",
	},
	prefillClientMessage: {
		id: `${sample}.prefillClientMessage`,
		defaultMessage: "Thank you for your business. You can look at this invoice and pay it here.",
	},
	prefillInvoiceTitle: { id: `${sample}.invoiceTitle`, defaultMessage: "Sample invoice" },
} satisfies Record<string, MessageDescriptor>;
