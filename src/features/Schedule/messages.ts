export const messages = {
	emptyScheduleTitle: {
		id: "features.Schedule.emptyScheduleTitle",
		defaultMessage: "No scheduled appointments",
	},
	permissionErrorMessage: {
		id: "features.Schedule.permissionErrorMessage",
		defaultMessage: "You do not have permission to access this view",
	},
};

/** The schedule's views, by the names under which they are chosen. */
export const viewMessages = {
	Day: { id: "features.Schedule.views.ScheduleFilterView.dayView", defaultMessage: "Day" },
	List: { id: "features.Schedule.views.ScheduleFilterView.listView", defaultMessage: "List" },
	ThreeDay: {
		id: "features.Schedule.views.ScheduleFilterView.threeDay",
		defaultMessage: "3 Day",
	},
	Week: { id: "features.Schedule.views.ScheduleFilterView.weekView", defaultMessage: "Week" },
	Map: { id: "features.Schedule.views.ScheduleFilterView.mapView", defaultMessage: "Map" },
};
