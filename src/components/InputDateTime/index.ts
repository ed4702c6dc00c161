export { InputDateTime } from "./InputDateTime";
export { InputDateTimeRange } from "./InputDateTimeRange";
export { InputTimeRange } from "./InputTimeRange";
export {
	type ChosenSchedule,
	changesForNewDay,
	changeTimes,
	moveWholeDays,
	readChosenSchedule,
	toSchedulePoints,
	withLocalStartDate,
} from "./schedulePoints";
export {
	calculateNewTimes,
	DAY_WITHOUT_CLOCK_CHANGE,
	getDefaultEndTime,
	isNotNewValidStartTime,
	sameTimeOnDay,
	shouldShowDates,
	type TimeRange,
} from "./timeRange";
export { timesSideBySide } from "./timesSideBySide";
export { useConfirmReschedule } from "./useConfirmReschedule";
