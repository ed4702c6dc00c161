import { defineMessages } from "react-intl";

export const messages = defineMessages({
	kpiErrorState: {
		id: "features.BusinessHealth.components.KPIDetails.kpiErrorState.text",
		defaultMessage: "Data could not load",
	},
});
