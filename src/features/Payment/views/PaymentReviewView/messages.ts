import type { MessageDescriptor } from "react-intl";

const view = "features.Payment.views.PaymentReviewView" as const;

export const messages = {
	title: { id: `${view}.title`, defaultMessage: "Review Payment Details" },
	chargePaymentButton: { id: `${view}.chargePaymentButton`, defaultMessage: "Charge {amount}" },
} satisfies Record<string, MessageDescriptor>;
