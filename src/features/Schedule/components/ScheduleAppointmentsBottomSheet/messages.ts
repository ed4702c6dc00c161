const id = "features.Schedule.components.ScheduleAppointmentsBottomSheet";

export const messages = {
	teamViewAnytimeHeading: {
		id: `${id}.teamViewAnytimeHeading`,
		defaultMessage: "Anytime on {date} for {name}",
	},
	dayViewAnytimeHeading: {
		id: `${id}.dayViewAnytimeHeading`,
		defaultMessage: "Anytime on {date}",
	},
	teamViewScheduledHeading: {
		id: `${id}.teamViewScheduledHeading`,
		defaultMessage: "{time} on {date} for {name}",
	},
	dayViewScheduledHeading: {
		id: `${id}.dayViewScheduledHeading`,
		defaultMessage: "{time} on {date}",
	},
	createJobBottomOption: { id: `${id}.createJobBottomOption`, defaultMessage: "New Job" },
	createRequestBottomOption: {
		id: `${id}.createRequestBottomOption`,
		defaultMessage: "New Request",
	},
	addTaskBottomOption: { id: `${id}.addTaskBottomOption`, defaultMessage: "Add Task" },
};
