import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.MoveMoney.components.MoveMoneyReview";

export const messages = {
	sendButtonLabel: { id: `${id}.sendButtonLabel`, defaultMessage: "Transfer funds" },
	sendingButtonLabel: { id: `${id}.sendingButtonLabel`, defaultMessage: "Transferring funds" },
	errorTitle: { id: `${id}.errorTitle`, defaultMessage: "Something went wrong" },
	errorMessage: { id: `${id}.errorMessage`, defaultMessage: "Sending failed, please try again" },
	mayHaveGoneThrough: {
		id: `${id}.mayHaveGoneThrough`,
		defaultMessage:
			"Your transfer may have gone through. Check your transactions before you send it again.",
	},
	earlierTitle: {
		id: `${id}.earlierTitle`,
		defaultMessage: "Your earlier transfer went through",
	},
	earlierMessage: {
		id: `${id}.earlierMessage`,
		defaultMessage: "{amount} is on its way. Nothing more was sent.",
	},
	descriptionPlaceholder: {
		id: `${id}.descriptionPlaceholder`,
		defaultMessage: "Enter a description (optional)",
	},
} satisfies Record<string, MessageDescriptor>;
