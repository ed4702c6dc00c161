import type { MessageDescriptor } from "react-intl";

const view = "features.Invoice.views.InvoiceView" as const;

export const messages = {
	loadingA11yLabel: { id: `${view}.loadingA11yLabel`, defaultMessage: "loading" },
	invoiceTabTitle: { id: `${view}.invoiceTabTitle`, defaultMessage: "Invoice" },
	invoiceTabA11yTitle: { id: `${view}.invoiceTabA11yTitle`, defaultMessage: "Invoice Tab" },
	notesTabTitle: { id: `${view}.notesTabTitle`, defaultMessage: "Notes" },
	notesTabA11yTitle: { id: `${view}.notesTabA11yTitle`, defaultMessage: "Notes Tab" },
	emptyNotesList: {
		id: `${view}.emptyNotesList`,
		defaultMessage: "Invoice #{number} has no notes",
	},
	addToInvoice: { id: `${view}.addToInvoice`, defaultMessage: "Add to Invoice" },
	firstInvoiceCreatedOverlayTitle: {
		id: `${view}.firstInvoiceCreatedOverlayTitle`,
		defaultMessage: "First invoice created!",
	},
	firstInvoiceCreatedOverlayPrimaryActionButtonLabel: {
		id: `${view}.firstInvoiceCreatedOverlayPrimaryActionButtonLabel`,
		defaultMessage: "Done",
	},
	firstInvoiceCreatedOverlayHeader: {
		id: `${view}.firstInvoiceCreatedOverlayHeader`,
		defaultMessage: "Invoice for {name} for {amount} created",
	},
	invoiceBalanceLabel: { id: `${view}.invoiceBalanceLabel`, defaultMessage: "Invoice balance" },
	overviewSectionTitle: { id: `${view}.overviewSectionTitle`, defaultMessage: "Overview" },
	productServiceSectionHeading: {
		id: `${view}.productServiceSectionHeading`,
		defaultMessage: "Product / Service",
	},
	progressScheduleBannerTextBefore: {
		id: `${view}.progressScheduleBannerTextBefore`,
		defaultMessage:
			"This invoice is tied to a job with a payment schedule. To update the line item totals, make the changes on ",
	},
	progressScheduleBannerTextAfter: {
		id: `${view}.progressScheduleBannerTextAfter`,
		defaultMessage: " before generating the invoice.",
	},
	progressScheduleBannerLinkText: {
		id: `${view}.progressScheduleBannerLinkText`,
		defaultMessage: "Job #{jobNumber}",
	},
} satisfies Record<string, MessageDescriptor>;
