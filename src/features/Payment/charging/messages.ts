import type { MessageDescriptor } from "react-intl";

const overlay = "features.Payment.components.PaymentOverlay" as const;

export const messages = {
	paymentFailedText: {
		id: `${overlay}.paymentFailedText`,
		defaultMessage: "Please wait a few moments and try again",
	},
	paymentFailedToConfirmText: {
		id: `${overlay}.paymentFailedToConfirmText`,
		defaultMessage: "Failed to confirm payment",
	},
	invoiceAlreadyPaid: {
		id: `${overlay}.invoiceAlreadyPaid`,
		defaultMessage: "This invoice has already been paid",
	},
	depositAlreadyPaid: {
		id: `${overlay}.depositAlreadyPaid`,
		defaultMessage: "This deposit has already been paid",
	},
	lessIsDue: {
		id: `${overlay}.lessIsDue`,
		defaultMessage: "Less is due by now, so this payment wasn't taken.",
	},
	financed: {
		id: `${overlay}.financed`,
		defaultMessage: "A loan was approved for this invoice, so nothing was charged.",
	},
	otherTotal: { id: `${overlay}.otherTotal`, defaultMessage: "The quote isn't approved yet" },
	otherTotalText: {
		id: `${overlay}.otherTotalText`,
		defaultMessage:
			"Its total was {before} and is {now} now. The deposit was collected; please ask the client about the new total.",
	},
	notSent: {
		id: `${overlay}.notSent`,
		defaultMessage: "No answer from the service, so nothing was charged. Please try again.",
	},
	notMade: {
		id: `${overlay}.notMade`,
		defaultMessage: "The connection was lost, and nothing was charged. Please try again.",
	},
	unconfirmed: {
		id: `${overlay}.unconfirmed`,
		defaultMessage:
			"We couldn't confirm this payment. Before anything is charged, the app will check again.",
	},
	earlierUnconfirmed: {
		id: `${overlay}.earlierUnconfirmed`,
		defaultMessage:
			"We couldn't confirm yet whether an earlier payment went through: {payment}. Nothing was charged or recorded now. The next time, the app will check again first.",
	},
	earlierHeading: {
		id: `${overlay}.earlierHeading`,
		defaultMessage: "An earlier payment went through",
	},
	earlierText: {
		id: `${overlay}.earlierText`,
		defaultMessage: "{payment}. Nothing more was charged or recorded now.",
	},
	earlierDue: { id: `${overlay}.earlierDue`, defaultMessage: "Still due: {due}" },
	earlierPaid: { id: `${overlay}.earlierPaid`, defaultMessage: "Nothing is due any more." },
	fromBefore: {
		id: `${overlay}.fromBefore`,
		defaultMessage:
			"This payment was made earlier, and its outcome wasn't known until now. For another client, start a new sale.",
	},
	earlierSale: {
		id: `${overlay}.earlierSale`,
		defaultMessage:
			"It belongs to your last sale, whose outcome wasn't known until now. Your new sale waits for you.",
	},
	card: { id: `${overlay}.card`, defaultMessage: "Card" },
	bankAccount: { id: `${overlay}.bankAccount`, defaultMessage: "Bank account" },
} satisfies Record<string, MessageDescriptor>;
