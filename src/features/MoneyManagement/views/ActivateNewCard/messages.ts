import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.ActivateNewCard";

export const messages = {
	modalTitle: { id: `${id}.modalTitle`, defaultMessage: "Card Activation" },
	alertTitle: { id: `${id}.alertTitle`, defaultMessage: "Cancel activation?" },
	alertBody: {
		id: `${id}.alertBody`,
		defaultMessage: "Use the activation link when you're ready to activate",
	},
	alertCancel: { id: `${id}.alertCancel`, defaultMessage: "Return" },
	alertLeave: { id: `${id}.alertLeave`, defaultMessage: "Leave" },
	step: { id: `${id}.step`, defaultMessage: "Step {step} of {count}" },
} satisfies Record<string, MessageDescriptor>;
