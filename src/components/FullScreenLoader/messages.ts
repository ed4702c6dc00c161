import { defineMessages } from "react-intl";

export const messages = defineMessages({
	loadingA11yLabel: {
		id: "components.FullScreenLoader.loadingA11yLabel",
		defaultMessage: "Loading",
	},
});
