import type { MessageDescriptor } from "react-intl";

const view = "features.Experiment.POS.views.POSPayments.POSPaymentView" as const;
const header = `${view}.components.InvoiceHeader` as const;
const actions = `${view}.components.InvoiceActions` as const;
const details = `${view}.components.InvoiceDetailsCard` as const;

export const messages = {
	loadingA11yLabel: { id: `${view}.loadingA11yLabel`, defaultMessage: "loading" },
	invoiceTitleWithPrice: {
		id: `${header}.invoiceTitleWithPrice`,
		defaultMessage: "{name} for {amount}",
	},
	invoiceTitleWithOutPrice: {
		id: `${header}.invoiceTitleWithOutPrice`,
		defaultMessage: "{name}",
	},
	defaultClientName: { id: `${header}.defaultClientName`, defaultMessage: "Unknown Client" },
	invoiceActionsContainerA11yLabel: {
		id: `${actions}.invoiceActionsContainerA11yLabel`,
		defaultMessage: "Invoice Action",
	},
	resendA11yLabel: { id: `${actions}.resendA11yLabel`, defaultMessage: "Resend" },
	deleteInvoiceA11yLabel: {
		id: `${actions}.deleteInvoiceA11yLabel`,
		defaultMessage: "Delete payment record",
	},
	deleteConfirmationTitleLabel: {
		id: `${actions}.deleteConfirmationTitleLabel`,
		defaultMessage: "Delete Payment Record?",
	},
	deleteConfirmationDescriptionLabel: {
		id: `${actions}.deleteConfirmationDescriptionLabel`,
		defaultMessage: "This payment record will be permanently deleted",
	},
	moneyIsKept: { id: `${actions}.moneyIsKept`, defaultMessage: "The money isn't given back" },
	dueGoesToo: {
		id: `${actions}.dueGoesToo`,
		defaultMessage: "The money isn't given back, and the {amount} still due goes too",
	},
	invoiceDeletedToastLabel: {
		id: `${actions}.invoiceDeletedToastLabel`,
		defaultMessage: "Payment record deleted",
	},
	servicesTitle: { id: `${view}.servicesTitle`, defaultMessage: "Services" },
	subtotalLabel: { id: `${view}.subtotalLabel`, defaultMessage: "Subtotal" },
	discountLabel: { id: `${view}.discountLabel`, defaultMessage: "Discount" },
	taxLabel: { id: `${view}.taxLabel`, defaultMessage: "Tax" },
	dueLabel: { id: `${view}.dueLabel`, defaultMessage: "Still due" },
	invoiceTotalLabel: { id: `${view}.invoiceTotalLabel`, defaultMessage: "Total" },
	invoiceDetailsCardA11yLabel: {
		id: `${details}.invoiceDetailsCardA11yLabel`,
		defaultMessage: "Payment Record Details",
	},
	paymentDateTitle: { id: `${details}.paymentDateTitle`, defaultMessage: "Payment date" },
	unpaidLabel: { id: `${details}.unpaidLabel`, defaultMessage: "Not yet paid" },
} satisfies Record<string, MessageDescriptor>;
