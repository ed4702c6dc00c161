import type { MessageDescriptor } from "react-intl";

export const messages = {
	cardTitle: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.cardTitle",
		defaultMessage: "Payment Schedule",
	},
	cardAccessibilityLabel: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.cardAccessibilityLabel",
		defaultMessage: "Payment schedule",
	},
	invoiceTitle: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.invoiceTitle",
		defaultMessage: "INVOICE",
	},
	invoiceWithNumber: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.invoiceWithNumber",
		defaultMessage: "INVOICE #{invoiceNumber}",
	},
	statusUpcoming: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.statusUpcoming",
		defaultMessage: "Upcoming",
	},
	requiredDepositLabel: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.requiredDepositLabel",
		defaultMessage: "Required quote deposit",
	},
	dueLabel: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.dueLabel",
		defaultMessage: "Due:",
	},
	dueDatePlaceholder: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.dueDatePlaceholder",
		defaultMessage: "-",
	},
	totalLabel: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.totalLabel",
		defaultMessage: "Total:",
	},
	balanceLabel: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.balanceLabel",
		defaultMessage: "Balance:",
	},
	createInvoiceButton: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.createInvoiceButton",
		defaultMessage: "Create Invoice",
	},
	bannerDescriptionBold: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.bannerDescriptionBold",
		defaultMessage: "The job total doesn't match the payment schedule.",
	},
	bannerDescription: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.bannerDescription",
		defaultMessage: "Make changes on Brisko web.",
	},
	jobTotalInvalidBannerBold: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.jobTotalInvalidBannerBold",
		defaultMessage: "The invoices subtotal exceeds the job total.",
	},
	jobTotalInvalidBannerDescription: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.jobTotalInvalidBannerDescription",
		defaultMessage: "Please review and adjust.",
	},
	wisetackFinancingScheduleRemoval: {
		id: "features.Job.components.ProgressInvoicingScheduleCard.wisetackFinancingScheduleRemoval",
		defaultMessage:
			"If your client chooses financing, this schedule will be removed and you'll be paid in full",
	},
} satisfies Record<string, MessageDescriptor>;
