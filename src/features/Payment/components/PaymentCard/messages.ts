import type { MessageDescriptor } from "react-intl";

export const messages = {
	headerTitle: {
		id: "features.Payment.components.PaymentCard.headerTitle",
		defaultMessage: "Payments",
	},
	paymentCardA11YLabel: {
		id: "features.Payment.components.PaymentCard.paymentCardA11YLabel",
		defaultMessage: "Payment Card Component",
	},
	refundTitle: {
		id: "features.Payment.components.PaymentCard.refundTitle",
		defaultMessage: "Refund",
	},
	tipRefundTitle: {
		id: "features.Payment.components.PaymentCard.tipRefundTitle",
		defaultMessage: "Tip refund ({amount})",
	},
} satisfies Record<string, MessageDescriptor>;
