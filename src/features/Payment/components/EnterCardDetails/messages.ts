import type { MessageDescriptor } from "react-intl";

const card = "features.Payment.components.BriskoPaymentsReviewDetails.EnterCardDetails" as const;

export const messages = {
	cardLabel: { id: `${card}.cardLabel`, defaultMessage: "Card" },
	invalidCardMessage: {
		id: `${card}.invalidCardMessage`,
		defaultMessage: "Valid card is required",
	},
	nameOnCardText: { id: `${card}.nameOnCardText`, defaultMessage: "Name on card" },
	nameOnCardRequired: { id: `${card}.nameOnCardRequired`, defaultMessage: "Name is required" },
	keepCardOnFileSwitch: {
		id: `${card}.keepCardOnFileSwitch`,
		defaultMessage: "Keep this card on file",
	},
	cardIsOnFile: { id: `${card}.cardIsOnFile`, defaultMessage: "This card is on file" },
	fieldUnavailable: {
		id: `${card}.fieldUnavailable`,
		defaultMessage: "Cards can't be entered right now. Check your connection.",
	},
	noProcessor: {
		id: `${card}.noProcessor`,
		defaultMessage: "Cards can't be entered right now. Please choose another way to pay.",
	},
} satisfies Record<string, MessageDescriptor>;
