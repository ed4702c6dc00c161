/*
 * Declares the ids and English defaults for the confirmation screen. DetailRow takes its labels
 * from this object, so its prop type follows the entries here.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * The const assertion keeps the prefix as a literal type instead of a plain string.
 */
const view = "features.Payment.views.PaymentConfirmationView" as const;

/**
 * The first entry's id ends in paymentCompleteTitle although the property is
 * paymentSuccessfulTitle, so search for the id when changing its translation. The two receipt
 * texts differ in that only receiptConfirmationText needs a clientEmail value.
 */
export const messages = {
	paymentSuccessfulTitle: {
		id: `${view}.paymentCompleteTitle`,
		defaultMessage: "Payment successful",
	},
	receiptConfirmationText: {
		id: `${view}.receiptConfirmationText`,
		defaultMessage: "Receipt has been sent to {clientEmail}",
	},
	receiptSentText: { id: `${view}.receiptSentText`, defaultMessage: "Receipt has been sent" },
	sendTheReceiptLabel: { id: `${view}.sendTheReceiptLabel`, defaultMessage: "Send the receipt" },
	paymentMethodLabel: { id: `${view}.paymentMethodLabel`, defaultMessage: "Payment method" },
	achPaymentMethodLabel: { id: `${view}.achPaymentMethodLabel`, defaultMessage: "Bank (ACH)" },
	totalLabel: { id: `${view}.totalLabel`, defaultMessage: "Total" },
	includesTipLabel: { id: `${view}.includesTipLabel`, defaultMessage: "Includes tip" },
	invoiceBalanceLabel: { id: `${view}.invoiceBalanceLabel`, defaultMessage: "Invoice balance" },
} satisfies Record<string, MessageDescriptor>;
