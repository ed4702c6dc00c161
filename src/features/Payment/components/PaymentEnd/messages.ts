import type { MessageDescriptor } from "react-intl";

const view = "features.Payment.views.PaymentOutcomeView" as const;

export const messages = {
	closeButtonLabel: { id: `${view}.closeButtonLabel`, defaultMessage: "Close" },
	doneButtonLabel: { id: `${view}.doneButtonLabel`, defaultMessage: "Done" },
	viewReceiptLabel: { id: `${view}.viewReceiptLabel`, defaultMessage: "View Receipt" },
	paymentDetailsNotAvailableForReceiptView: {
		id: `${view}.paymentDetailsNotAvailableForReceiptView`,
		defaultMessage: "Payment details not available for receipt view",
	},
} satisfies Record<string, MessageDescriptor>;
