/*
 * Defines the ids and English texts used by the review details. Components pass these descriptors
 * to formatMessage, which looks up the id among the loaded translations and falls back to
 * defaultMessage if there is none.
 */
import type { MessageDescriptor } from "react-intl";

/**
 * The prefix is part of each id, so changing it here alone would separate the ids from the Spanish
 * texts.
 */
const components = "features.Payment.components" as const;

/**
 * The satisfies check at the end verifies each entry but keeps the exact property names, so a
 * misspelled message doesn't compile.
 */
export const messages = {
	clientTitle: {
		id: `${components}.PaymentInformationSection.clientTitle`,
		defaultMessage: "Client",
	},
	paymentAmountTitle: {
		id: `${components}.PaymentInformationSection.paymentAmountTitle`,
		defaultMessage: "Payment Amount",
	},
	paymentAppliesToTitle: {
		id: `${components}.PaymentInformationSection.paymentAppliesToTitle`,
		defaultMessage: "Payment Applies To",
	},
	invoice: {
		id: `${components}.PaymentInformationSection.invoice`,
		defaultMessage: "Invoice {number}",
	},
	quote: {
		id: `${components}.PaymentInformationSection.quote`,
		defaultMessage: "Quote {number}",
	},
	paymentMethodHeader: {
		id: `${components}.BriskoPaymentsReviewDetails.paymentMethodHeader`,
		defaultMessage: "Payment Method",
	},
	cardReaderReview: {
		id: `${components}.BriskoPaymentsReviewDetails.CardReaderReviewDetails.cardReaderReview`,
		defaultMessage: "Brisko Card Reader",
	},
	enterCardDetailsHeader: {
		id: `${components}.BriskoPaymentsReviewDetails.EnterCardDetails.enterCardDetailsHeader`,
		defaultMessage: "Enter Card Details",
	},
	expiry: {
		id: `${components}.BriskoPaymentsReviewDetails.VaultedPaymentMethodDetails.expiry`,
		defaultMessage: "Exp. {month}/{year}",
	},
} satisfies Record<string, MessageDescriptor>;
