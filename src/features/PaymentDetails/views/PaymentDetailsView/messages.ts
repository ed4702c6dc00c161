import type { MessageDescriptor } from "react-intl";

const components = "features.PaymentDetails.views.PaymentDetailsView.components" as const;

export const messages = {
	paymentPendingText: {
		id: `${components}.PaymentPendingBanner.paymentPendingText`,
		defaultMessage:
			"We’re still processing this payment. Hang tight while we work to make the funds available to you.",
	},
	learnMoreText: {
		id: `${components}.PaymentPendingBanner.learnMoreText`,
		defaultMessage: "Learn about payment reviews",
	},
	paymentDetailsTitle: {
		id: `${components}.PaymentDetailsHeader.paymentDetailsTitle`,
		defaultMessage: "{amount} Payment",
	},
	depositDetailsTitle: {
		id: `${components}.PaymentDetailsHeader.depositDetailsTitle`,
		defaultMessage: "{amount} Deposit",
	},
	refundDetailsTitle: {
		id: `${components}.PaymentDetailsHeader.refundDetailsTitle`,
		defaultMessage: "{amount} Refund",
	},
	paymentTipsSubtitle: {
		id: `${components}.PaymentDetailsHeader.paymentTipsSubtitle`,
		defaultMessage: "Includes {tipAmount} tip",
	},
	transactionDateTitle: {
		id: `${components}.PaymentDetailsHeader.transactionDateTitle`,
		defaultMessage: "Transaction date",
	},
	emailReceiptButtonLabel: {
		id: `${components}.PaymentDetailsActions.emailReceiptButtonLabel`,
		defaultMessage: "Email Receipt",
	},
	resendReceiptButtonLabel: {
		id: `${components}.PaymentDetailsActions.resendReceiptButtonLabel`,
		defaultMessage: "Resend Receipt",
	},
	emailReceiptA11yLabel: {
		id: `${components}.PaymentDetailsActions.emailReceiptA11yLabel`,
		defaultMessage: "Email this receipt",
	},
	refundItemLabel: {
		id: `${components}.PaymentDetailsRefunds.refundItemLabel`,
		defaultMessage: "Refund",
	},
	tipRefundItemLabel: {
		id: `${components}.PaymentDetailsRefunds.tipRefundItemLabel`,
		defaultMessage: "Tip refund",
	},
	invoiceLinkTitle: {
		id: `${components}.PaymentDetailsTransaction.invoiceLinkTitle`,
		defaultMessage: "Invoice",
	},
	transactionTitle: {
		id: `${components}.PaymentDetailsTransaction.paymentDetailsTitle`,
		defaultMessage: "Payment details",
	},
	paymentTypeTitle: {
		id: `${components}.PaymentDetailsTransaction.paymentTypeTitle`,
		defaultMessage: "Method",
	},
	amountTitle: {
		id: `${components}.PaymentDetailsTransaction.amountTitle`,
		defaultMessage: "Amount",
	},
	appliedToTitle: {
		id: `${components}.PaymentDetailsTransaction.appliedToTitle`,
		defaultMessage: "Applied to",
	},
	paidThroughTitle: {
		id: `${components}.PaymentDetailsTransaction.paidThroughTitle`,
		defaultMessage: "Paid through",
	},
	detailTitle: {
		id: `${components}.PaymentDetailsTransaction.detailTitle`,
		defaultMessage: "Details",
	},
	receiptSentTitle: {
		id: `${components}.PaymentDetailsTransaction.receiptSentTitle`,
		defaultMessage: "Receipt sent",
	},
	checkNumberTitle: {
		id: `${components}.PaymentDetailsTransaction.checkNumberTitle`,
		defaultMessage: "Check number",
	},
	chequeNumberTitle: {
		id: `${components}.PaymentDetailsTransaction.chequeNumberTitle`,
		defaultMessage: "Cheque number",
	},
	transactionNumberTitle: {
		id: `${components}.PaymentDetailsTransaction.transactionNumberTitle`,
		defaultMessage: "Transaction number",
	},
	referenceNumberTitle: {
		id: `${components}.PaymentDetailsTransaction.referenceNumberTitle`,
		defaultMessage: "Reference number",
	},
	creditCardDetailsTitle: {
		id: `${components}.PaymentDetailsCardDetails.creditCardDetailsTitle`,
		defaultMessage: "Credit card details",
	},
	nameOnCardSubtitle: {
		id: `${components}.PaymentDetailsCardDetails.nameOnCardSubtitle`,
		defaultMessage: "Name on card",
	},
	cardNumberSubtitle: {
		id: `${components}.PaymentDetailsCardDetails.cardNumberSubtitle`,
		defaultMessage: "Card number",
	},
	expirySubtitle: {
		id: `${components}.PaymentDetailsCardDetails.expirySubtitle`,
		defaultMessage: "Expiry",
	},
	billingAddressSubtitle: {
		id: `${components}.PaymentDetailsCardDetails.billingAddressSubtitle`,
		defaultMessage: "Billing address",
	},
	transactionIDSubtitle: {
		id: `${components}.PaymentDetailsCardDetails.transactionIDSubtitle`,
		defaultMessage: "Transaction ID",
	},
	ACHDetailsTitle: {
		id: `${components}.PaymentDetailsACHDetails.ACHDetailsTitle`,
		defaultMessage: "Bank payment (ACH) details",
	},
	bankNameSubtitle: {
		id: `${components}.PaymentDetailsACHDetails.bankNameSubtitle`,
		defaultMessage: "Bank name",
	},
	bankNumberSubtitle: {
		id: `${components}.PaymentDetailsACHDetails.bankNumberSubtitle`,
		defaultMessage: "Bank number",
	},
} satisfies Record<string, MessageDescriptor>;
