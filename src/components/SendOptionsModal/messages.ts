import { defineMessages } from "react-intl";

export const messages = defineMessages({
	sendByTextMessage: {
		id: "modules.PortelloReview.sendByTextMessage",
		defaultMessage: "Send by text message",
	},
	sendByEmail: { id: "modules.PortelloReview.sendByEmail", defaultMessage: "Send by email" },
});
