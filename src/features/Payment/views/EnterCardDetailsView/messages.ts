/*
 * Declares the English default texts and ids of the card entry screen. The amount placeholder must
 * be filled with an already formatted string.
 */
import type { MessageDescriptor } from "react-intl";

const view = "features.Payment.views.EnterCardDetailsView" as const;

export const messages = {
	enterCardDetailsTitle: {
		id: `${view}.enterCardDetailsTitle`,
		defaultMessage: "Enter Card Details",
	},
	chargePaymentButton: { id: `${view}.chargePaymentButton`, defaultMessage: "Pay {amount}" },
} satisfies Record<string, MessageDescriptor>;
