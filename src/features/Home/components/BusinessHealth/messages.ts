import { defineMessages } from "react-intl";

export const messages = defineMessages({
	viewAll: { id: "features.Home.components.BusinessHealth.viewAll", defaultMessage: "View all" },
});
