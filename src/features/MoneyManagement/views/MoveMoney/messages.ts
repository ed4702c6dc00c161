import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoveMoney";

export const messages = {
	topNavHeaderTitle: { id: `${id}.topNavHeaderTitle`, defaultMessage: "Move money" },
	topNavHeaderRightAccessibilityLabel: {
		id: `${id}.topNavHeaderRightAccessibilityLabel`,
		defaultMessage: "Close",
	},
	wizardTitle: { id: `${id}.wizardTitle`, defaultMessage: "ACH transfer" },
	initialStepTitle: {
		id: `${id}.initialStepTitle`,
		defaultMessage: "Where would you like to send money?",
	},
	movementTypeStepTitle: {
		id: `${id}.movementTypeStepTitle`,
		defaultMessage: "How quickly would you like to send money?",
	},
	formStepTitle: { id: `${id}.formStepTitle`, defaultMessage: "How much do you want to transfer?" },
	reviewStepTitle: { id: `${id}.reviewStepTitle`, defaultMessage: "Review your transfer" },
	transferInitiated: { id: `${id}.transferInitiated`, defaultMessage: "Transfer initiated" },
	expectedArrivalDateStandaryACH: {
		id: `${id}.expectedArrivalDate`,
		defaultMessage: "Estimated to arrive within two business days",
	},
	expectedArrivalDateExpressACH: {
		id: `${id}.expectedArrivalDateExpressACH`,
		defaultMessage: "Guaranteed to arrive by next business day",
	},
	errorButton: { id: `${id}.errorButton`, defaultMessage: "Try Again" },
} satisfies Record<string, MessageDescriptor>;
