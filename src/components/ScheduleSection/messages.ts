/**
 * English defaults for the schedule row: the text without a start, and the titles of the two
 * details of a repeating schedule.
 */
export const messages = {
	unscheduled: { id: "components.ScheduleSection.unscheduled", defaultMessage: "Unscheduled" },
	scheduleSummary: {
		id: "components.ScheduleSection.scheduleSummary",
		defaultMessage: "Summary",
	},
	scheduleRepeats: {
		id: "components.ScheduleSection.scheduleRepeats",
		defaultMessage: "Repeats",
	},
};
