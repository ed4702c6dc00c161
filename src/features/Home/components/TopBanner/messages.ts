import { defineMessages } from "react-intl";

export const messages = defineMessages({
	updateError: {
		id: "features.Home.components.TopBanner.updateError",
		defaultMessage: "Could not update content. Refresh to try again.",
	},
});
