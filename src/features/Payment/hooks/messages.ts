import type { MessageDescriptor } from "react-intl";

const view = "features.Payment.views.CollectPaymentView" as const;

/** The payment methods as they are listed. */
export const optionMessages = {
	cashLabel: { id: `${view}.cashLabel`, defaultMessage: "Cash" },
	checkLabel: { id: `${view}.checkLabel`, defaultMessage: "Check" },
	chequeLabel: { id: `${view}.chequeLabel`, defaultMessage: "Cheque" },
	otherPaymentRecordLabel: { id: `${view}.otherPaymentRecordLabel`, defaultMessage: "Other" },
	manualCardEntryLabel: {
		id: `${view}.manualCardEntryLabel`,
		defaultMessage: "Enter card details",
	},
	cardReaderLabel: { id: `${view}.cardReaderLabel`, defaultMessage: "Brisko Card Reader" },
	tapToPayiPhoneLabel: {
		id: `${view}.tapToPayiPhoneLabel`,
		defaultMessage: "Tap to Pay on iPhone",
	},
	tapToPayAndroidLabel: {
		id: `${view}.tapToPayAndroidLabel`,
		defaultMessage: "Tap to Pay on Android",
	},
	tapToPayLabel: { id: `${view}.tapToPayLabel`, defaultMessage: "Tap to Pay" },
} satisfies Record<string, MessageDescriptor>;
