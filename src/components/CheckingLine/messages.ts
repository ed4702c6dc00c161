import { defineMessages } from "react-intl";

export const messages = defineMessages({
	checking: {
		id: "components.CheckingLine.checking",
		defaultMessage: "Checking whether it went through…",
	},
});
