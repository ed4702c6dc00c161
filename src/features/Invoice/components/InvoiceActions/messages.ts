const actions = "features.Invoice.components.InvoiceActions" as const;

export const messages = {
	invoiceActionsContainerA11yLabel: {
		id: `${actions}.invoiceActionsContainerA11yLabel`,
		defaultMessage: "Invoice Action",
	},
	sendA11yLabel: { id: `${actions}.sendA11yLabel`, defaultMessage: "Send" },
	resendA11yLabel: { id: `${actions}.resendA11yLabel`, defaultMessage: "Resend" },
	collectPaymentA11yLabel: {
		id: `${actions}.collectPaymentA11yLabel`,
		defaultMessage: "Collect Payment",
	},
	collectSignatureA11yLabel: {
		id: `${actions}.collectSignatureA11yLabel`,
		defaultMessage: "Collect Signature",
	},
	deleteInvoiceA11yLabel: {
		id: `${actions}.deleteInvoiceA11yLabel`,
		defaultMessage: "Delete Invoice",
	},
	deleteConfirmationTitleLabel: {
		id: `${actions}.deleteConfirmationTitleLabel`,
		defaultMessage: "Delete Invoice?",
	},
	deleteConfirmationDescriptionLabel: {
		id: `${actions}.deleteConfirmationDescriptionLabel`,
		defaultMessage: "This invoice will be permanently deleted",
	},
	paymentIsKept: {
		id: `${actions}.paymentIsKept`,
		defaultMessage: "The {amount} paid on it isn't given back, and a new invoice may not deduct it",
	},
	invoiceDeletedToastLabel: {
		id: `${actions}.invoiceDeletedToastLabel`,
		defaultMessage: "Invoice deleted",
	},
};
