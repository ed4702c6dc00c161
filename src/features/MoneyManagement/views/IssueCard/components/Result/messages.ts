import type { MessageDescriptor } from "react-intl";

const id = "features.MoneyManagement.views.IssueCard.components.Result";

export const messages = {
	successTitle: {
		id: `${id}.successTitle`,
		defaultMessage: "{cardHolderFirstName}’s card has been successfully added",
	},
	successMessage: {
		id: `${id}.successMessage`,
		defaultMessage: "You will be notified when the card is processed and on its way.",
	},
	successButton: { id: `${id}.successButton`, defaultMessage: "Done" },
	errorButton: { id: `${id}.errorButton`, defaultMessage: "Try Again" },
	errorTitle: {
		id: `${id}.errorTitle`,
		defaultMessage: "We were not able to issue a card at this time",
	},
	errorMessage: {
		id: `${id}.errorMessage`,
		defaultMessage: "Please try again or contact support at ",
	},
	mayHaveBeenAdded: {
		id: `${id}.mayHaveBeenAdded`,
		defaultMessage: "The card may have been added",
	},
	lookFirst: {
		id: `${id}.lookFirst`,
		defaultMessage: "Check your cards before you try again.",
	},
	earlierTitle: {
		id: `${id}.earlierTitle`,
		defaultMessage: "{cardHolderFirstName}’s card was added by your earlier attempt",
	},
	earlierMessage: {
		id: `${id}.earlierMessage`,
		defaultMessage: "No other card was ordered.",
	},
} satisfies Record<string, MessageDescriptor>;
