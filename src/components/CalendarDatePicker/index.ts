export { CalendarDatePicker, CalendarMultiDatePicker } from "./CalendarDatePicker";
export {
	CalendarDatePickerGrid,
	DaysOfTheWeekRow,
	WeekRow,
} from "./CalendarDatePickerGrid";
export { CalendarDatePickerHeader } from "./CalendarDatePickerHeader";
export { DayCell } from "./DayCell";
export {
	DefaultCalendarDatePicker,
	DefaultCalendarMultiDatePicker,
} from "./DefaultCalendarDatePicker";
export { makeOnSelectDate } from "./makeOnSelectDate";
export { getNumberOfCells } from "./monthGrid";
export { CALENDAR_CELL_HEIGHT, getTextColor, useStyles as styles } from "./styles";
export { useCalendarDatePicker } from "./useCalendarDatePicker";
export { useStartsOnMonday } from "./useStartsOnMonday";
