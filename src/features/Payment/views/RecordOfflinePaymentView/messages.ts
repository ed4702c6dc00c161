import type { MessageDescriptor } from "react-intl";

const section = "features.Payment.components.OfflinePaymentDetailsSection" as const;
const number = "features.Payment.components.ReferenceNumberField" as const;
const view = "features.Payment.views.RecordOfflinePaymentView" as const;

export const messages = {
	title: { id: `${view}.title`, defaultMessage: "Enter Payment Record" },
	recordPaymentButton: {
		id: `${view}.recordPaymentButton`,
		defaultMessage: "Record Payment of {amount}",
	},
	enterPaymentDetailsTitle: {
		id: `${section}.enterPaymentDetailsTitle`,
		defaultMessage: "Enter Payment Details",
	},
	paymentMethodLabel: { id: `${section}.paymentMethodLabel`, defaultMessage: "Payment method" },
	datePlaceholder: { id: `${section}.datePlaceholder`, defaultMessage: "Transaction date" },
	detailsPlaceholder: { id: `${section}.detailsPlaceholder`, defaultMessage: "Details" },
	paymentMethodRequiredMessage: {
		id: `${section}.paymentMethodRequiredMessage`,
		defaultMessage: "Payment method is required",
	},
	checkNumberPlaceholder: {
		id: `${number}.checkNumberPlaceholder`,
		defaultMessage: "Check Number",
	},
	chequeNumberPlaceholder: {
		id: `${number}.chequeNumberPlaceholder`,
		defaultMessage: "Cheque Number",
	},
	transactionNumberPlaceholder: {
		id: `${number}.transactionNumberPlaceholder`,
		defaultMessage: "Transaction Number",
	},
	referenceNumberPlaceholder: {
		id: `${number}.referenceNumberPlaceholder`,
		defaultMessage: "Reference Number",
	},
} satisfies Record<string, MessageDescriptor>;
