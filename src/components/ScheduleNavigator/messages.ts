import { defineMessages } from "react-intl";

export const messages = defineMessages({
	collapseCalendarA11yLabel: {
		id: "features.Schedule.views.DayView.collapseCalendarA11yLabel",
		defaultMessage: "Collapse calendar",
	},
});
