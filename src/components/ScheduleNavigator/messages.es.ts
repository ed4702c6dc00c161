/**
 * Spanish label for the calendar arrow; the key must equal the id in `messages.ts`.
 */
export default {
	"features.Schedule.views.DayView.collapseCalendarA11yLabel": "Contraer el calendario",
};
