import { defineMessages } from "react-intl";

export const messages = defineMessages({
	supportCtaCopy: {
		id: "features.Home.components.Support.supportCtaCopy",
		defaultMessage: "Need Help?",
	},
});
