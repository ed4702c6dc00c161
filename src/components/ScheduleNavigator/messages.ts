/**
 * English label for the calendar arrow. Its id doesn't follow this folder's name, so change it
 * only together with the translations.
 */
export const messages = {
	collapseCalendarA11yLabel: {
		id: "features.Schedule.views.DayView.collapseCalendarA11yLabel",
		defaultMessage: "Collapse calendar",
	},
};
