import { defineMessages } from "react-intl";

export const messages = defineMessages({
	stillLoading: {
		id: "modules.SelectClientAndProperty.stillLoading",
		defaultMessage: "Still loading. Try again in a moment",
	},
});
