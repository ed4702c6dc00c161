export const messages = {
	daySunday: { id: "components.CalendarDatePicker.daySunday", defaultMessage: "Sunday" },
	dayMonday: { id: "components.CalendarDatePicker.dayMonday", defaultMessage: "Monday" },
	dayTuesday: { id: "components.CalendarDatePicker.dayTuesday", defaultMessage: "Tuesday" },
	dayWednesday: { id: "components.CalendarDatePicker.dayWednesday", defaultMessage: "Wednesday" },
	dayThursday: { id: "components.CalendarDatePicker.dayThursday", defaultMessage: "Thursday" },
	dayFriday: { id: "components.CalendarDatePicker.dayFriday", defaultMessage: "Friday" },
	daySaturday: { id: "components.CalendarDatePicker.daySaturday", defaultMessage: "Saturday" },
	previousMonth: {
		id: "components.CalendarDatePicker.previousMonth",
		defaultMessage: "Previous month",
	},
	nextMonth: { id: "components.CalendarDatePicker.nextMonth", defaultMessage: "Next month" },
};
