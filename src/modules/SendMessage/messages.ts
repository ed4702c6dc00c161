import { defineMessages } from "react-intl";

export const messages = defineMessages({
	unansweredTitle: {
		id: "modules.SendMessage.unansweredTitle",
		defaultMessage: "The connection broke off. The message may have been sent.",
	},
	unansweredDetails: {
		id: "modules.SendMessage.unansweredDetails",
		defaultMessage: "Check with your client before you send it again.",
	},
});
