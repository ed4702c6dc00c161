/*
 * Declares the ids and English defaults shared by the outcome screen's successful, failed and
 * online request parts. Charged and recorded payments have separate texts, chosen by the offline
 * flag.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * Prefixes each id below; changing it would disconnect the translations, which build their keys
 * from the same string.
 */
const view = "features.Payment.views.PaymentOutcomeView" as const;

/**
 * The paymentFailedRecordedText entry has an id ending in paymentRecordedText, so the property
 * name can't be used to find its translation. The receipt text ends without an address because the
 * screen draws that on its own line. The line break in paymentFailedSubText splits the reason from
 * the advice.
 */
export const messages = {
	paymentCompleteTitle: {
		id: `${view}.paymentCompleteTitle`,
		defaultMessage: "Payment Complete",
	},
	paymentIncompleteTitle: {
		id: `${view}.paymentIncompleteTitle`,
		defaultMessage: "Payment Incomplete",
	},
	paymentRecordedHeading: {
		id: `${view}.paymentRecordedHeading`,
		defaultMessage: "Payment Recorded",
	},
	paymentSuccessfulHeading: {
		id: `${view}.paymentSuccessfulHeading`,
		defaultMessage: "Payment Successful",
	},
	paymentSuccessfulText: {
		id: `${view}.paymentSuccessfulText`,
		defaultMessage: "A {paymentAmount} payment has been received",
	},
	paymentSuccessfulRecordedText: {
		id: `${view}.paymentSuccessfulRecordedText`,
		defaultMessage: "A {paymentAmount} payment has been recorded",
	},
	paymentFailedHeading: { id: `${view}.paymentFailedHeading`, defaultMessage: "Payment Failed" },
	paymentFailedSubText: {
		id: `${view}.paymentFailedSubText`,
		defaultMessage: "The card has been declined.\nPlease contact the card issuer.",
	},
	paymentFailedRecordedText: {
		id: `${view}.paymentRecordedText`,
		defaultMessage: "The payment could not be recorded",
	},
	receiptConfirmationText: {
		id: `${view}.receiptConfirmationText`,
		defaultMessage: "Receipt has been emailed to",
	},
	tryAgainLabel: { id: `${view}.tryAgainLabel`, defaultMessage: "Try Again" },
	backToPaymentMethodLabel: {
		id: `${view}.backToPaymentMethodLabel`,
		defaultMessage: "Back to Payment Method",
	},
	requestOnlinePaymentLabel: {
		id: `${view}.requestOnlinePaymentLabel`,
		defaultMessage: "Request Online Payment",
	},
} satisfies Record<string, MessageDescriptor>;
