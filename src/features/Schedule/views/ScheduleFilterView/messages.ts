const id = "features.Schedule.views.ScheduleFilterView";

export const messages = {
	scheduleViewOptions: { id: `${id}.scheduleViewOptions`, defaultMessage: "View Options" },
	viewCard: { id: `${id}.viewCard`, defaultMessage: "View" },
	formApply: { id: `${id}.formApply`, defaultMessage: "Apply" },
	unscheduledToggle: {
		id: `${id}.unscheduledToggle`,
		defaultMessage: "Show unscheduled appointments on map view",
	},
	showHideWeekend: {
		id: `${id}.showHideWeekend`,
		defaultMessage: "Show weekends on week view",
	},
	teamMembersHeader: { id: `${id}.teamMembersHeader`, defaultMessage: "Team Members" },
};
