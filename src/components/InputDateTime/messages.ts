const id = "components";

export const messages = {
	dateLabel: { id: `${id}.InputDateTime.dateLabel`, defaultMessage: "Date" },
	timeLabel: { id: `${id}.InputDateTime.timeLabel`, defaultMessage: "Time" },
	startDatePlaceholder: {
		id: `${id}.InputDateTimeRange.startDatePlaceholder`,
		defaultMessage: "Start date",
	},
	datePlaceholder: { id: `${id}.InputDateTimeRange.datePlaceholder`, defaultMessage: "Date" },
	unscheduledPlaceholder: {
		id: `${id}.InputDateTimeRange.unscheduledPlaceholder`,
		defaultMessage: "Unscheduled",
	},
	startTimePlaceholder: {
		id: `${id}.InputTimeRange.startTimePlaceholder`,
		defaultMessage: "Start time",
	},
	timePlaceholder: { id: `${id}.InputTimeRange.timePlaceholder`, defaultMessage: "Time" },
	anytimePlaceholder: { id: `${id}.InputTimeRange.anytimePlaceholder`, defaultMessage: "Anytime" },
	endTimePlaceholder: { id: `${id}.InputTimeRange.endTimePlaceholder`, defaultMessage: "End time" },
};
