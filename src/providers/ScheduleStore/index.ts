export { useSelectedDate } from "@/providers/SessionStore";
export { ScrollSyncContext, ScrollSyncContextProvider } from "./ScrollSyncContext";
export * from "./scheduleStore";
export {
	useRecordSelectedDateOffsetFromToday,
	useSelectedDateWithPause,
	useSelectToday,
} from "./selectedDate";
export {
	useSelectedAssignedUsers,
	useShowUnscheduledToggle,
	useWeekendToggle,
	useWholeTeam,
} from "./settingHooks";
