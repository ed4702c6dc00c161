import type { MessageDescriptor } from "react-intl";

export const messages = {
	unsupportedPaymentMethod: {
		id: "features.Payment.components.CollectPaymentButton.unsupportedPaymentMethod",
		defaultMessage: "Unsupported payment method",
	},
} satisfies Record<string, MessageDescriptor>;
