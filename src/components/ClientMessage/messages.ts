import { defineMessages } from "react-intl";

export const messages = defineMessages({
	cardTitle: {
		id: "components.ClientMessage.ClientMessageCard.cardTitle",
		defaultMessage: "Client message",
	},
});
