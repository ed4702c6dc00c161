export default {
	"components.CalendarDatePicker.daySunday": "Domingo",
	"components.CalendarDatePicker.dayMonday": "Lunes",
	"components.CalendarDatePicker.dayTuesday": "Martes",
	"components.CalendarDatePicker.dayWednesday": "Miércoles",
	"components.CalendarDatePicker.dayThursday": "Jueves",
	"components.CalendarDatePicker.dayFriday": "Viernes",
	"components.CalendarDatePicker.daySaturday": "Sábado",
	"components.CalendarDatePicker.previousMonth": "Mes anterior",
	"components.CalendarDatePicker.nextMonth": "Mes siguiente",
};
