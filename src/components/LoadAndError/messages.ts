import { defineMessages } from "react-intl";

export const messages = defineMessages({
	defaultNetworkError: {
		id: "components.LoadAndError.defaultNetworkError",
		defaultMessage: "Couldn't connect to the server",
	},
	loadingA11yLabel: {
		id: "components.LoadAndError.loadingA11yLabel",
		defaultMessage: "loading",
	},
});
