import type { MessageDescriptor } from "react-intl";

export const messages = {
	invoiceDetailsCardA11YLabel: {
		id: "features.Job.components.InvoiceDetailsCard.invoiceDetailsCardA11YLabel",
		defaultMessage: "Invoicing details",
	},
	invoiceTypeTitle: {
		id: "features.Job.components.InvoiceDetailsCard.invoiceTypeTitle",
		defaultMessage: "Type",
	},
	invoiceFrequencyTitle: {
		id: "features.Job.components.InvoiceDetailsCard.invoiceFrequencyTitle",
		defaultMessage: "Frequency",
	},
	billingStrategyFixedPrice: {
		id: "features.Job.components.InvoiceDetailsCard.billingStrategyFixedPrice",
		defaultMessage: "Fixed price",
	},
	billingStrategyVisitBased: {
		id: "features.Job.components.InvoiceDetailsCard.billingStrategyVisitBased",
		defaultMessage: "Visit based",
	},
	frequencyVisitComplete: {
		id: "features.Job.components.InvoiceDetailsCard.frequencyVisitComplete",
		defaultMessage: "When a visit is marked complete",
	},
	frequencyJobClosed: {
		id: "features.Job.components.InvoiceDetailsCard.frequencyJobClosed",
		defaultMessage: "When the job is marked closed",
	},
	frequencyNoReminder: {
		id: "features.Job.components.InvoiceDetailsCard.frequencyNoReminder",
		defaultMessage: "Don't remind me to invoice",
	},
	invoiceCardA11YLabel: {
		id: "features.Job.components.InvoicesCard.invoiceCardA11YLabel",
		defaultMessage: "Invoices",
	},
	invoices: {
		id: "features.Job.components.InvoicesCard.invoices",
		defaultMessage: "Invoices",
	},
	invoicePrimaryTextDefault: {
		id: "features.Job.components.InvoicesCard.invoicePrimaryTextDefault",
		defaultMessage: "Invoice #{number}",
	},
	noInvoicesText: {
		id: "features.Job.components.InvoicesCard.noInvoicesText",
		defaultMessage: "There haven't been any invoices made yet",
	},
	invoicingHeading: {
		id: "features.Job.views.JobView.components.JobOverview.invoicingHeading",
		defaultMessage: "Invoicing",
	},
	paymentsSectionHeader: {
		id: "features.Job.views.JobView.components.JobOverview.paymentsSectionHeader",
		defaultMessage: "Payments",
	},
	noPaymentsText: {
		id: "features.Job.views.JobView.components.JobOverview.noPaymentsText",
		defaultMessage: "There haven't been any payments made yet",
	},
} satisfies Record<string, MessageDescriptor>;
