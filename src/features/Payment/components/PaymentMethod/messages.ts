import type { MessageDescriptor } from "react-intl";

export const messages = {
	maskedLast4: {
		id: "features.Payment.components.PaymentMethod.maskedLast4",
		defaultMessage: "•••• {last4}",
	},
	creditCardDefaultLabel: {
		id: "features.Payment.components.PaymentMethod.creditCardDefaultLabel",
		defaultMessage: "Default",
	},
	creditCardExpiredLabel: {
		id: "features.Payment.components.PaymentMethod.creditCardExpiredLabel",
		defaultMessage: "Expired",
	},
	creditCardExpiry: {
		id: "features.Payment.components.PaymentMethod.creditCardExpiry",
		defaultMessage: "Exp. {month}/{year}",
	},
} satisfies Record<string, MessageDescriptor>;
