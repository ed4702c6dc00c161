export {
	CalendarDatePicker,
	CalendarMultiDatePicker,
	DefaultCalendarDatePicker,
	DefaultCalendarMultiDatePicker,
	makeOnSelectDate,
	useStartsOnMonday,
} from "./CalendarDatePicker";
export {
	CalendarDatePickerGrid,
	DaysOfTheWeekRow,
	WeekRow,
} from "./CalendarDatePickerGrid";
export { CalendarDatePickerHeader } from "./CalendarDatePickerHeader";
export { DayCell } from "./DayCell";
export { getNumberOfCells } from "./monthGrid";
export { CALENDAR_CELL_HEIGHT, getTextColor, styles } from "./styles";
export { useCalendarDatePicker } from "./useCalendarDatePicker";
