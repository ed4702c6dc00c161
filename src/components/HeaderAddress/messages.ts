import { defineMessages } from "react-intl";

export const messages = defineMessages({
	copiedAddress: {
		id: "components.HeaderAddress.copiedAddress",
		defaultMessage: "Address copied",
	},
});
