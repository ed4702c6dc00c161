const id = "features.Visit.views.VisitEditSchedule" as const;

export const messages = {
	scheduleTitle: { id: `${id}.scheduleTitle`, defaultMessage: "Edit schedule" },
	saveScheduleLabel: { id: `${id}.saveScheduleLabel`, defaultMessage: "Save" },
	serverValidationError: {
		id: `${id}.serverValidationError`,
		defaultMessage: "Form can't be saved.",
	},
};
