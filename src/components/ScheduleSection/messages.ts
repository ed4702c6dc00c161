import { defineMessages } from "react-intl";

export const messages = defineMessages({
	unscheduled: { id: "components.ScheduleSection.unscheduled", defaultMessage: "Unscheduled" },
	scheduleSummary: {
		id: "components.ScheduleSection.scheduleSummary",
		defaultMessage: "Summary",
	},
	scheduleRepeats: {
		id: "components.ScheduleSection.scheduleRepeats",
		defaultMessage: "Repeats",
	},
});
