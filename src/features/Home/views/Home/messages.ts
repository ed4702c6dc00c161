import { defineMessages } from "react-intl";

export const messages = defineMessages({
	cardsToCome: {
		id: "features.Home.views.Home.cardsToCome",
		defaultMessage: "The cards of your day are still to come.",
	},
});
