export { useSelectedDate } from "@/providers/SessionStore";
export {
	useSelectedAssignedUsers,
	useShowUnscheduledToggle,
	useWeekendToggle,
	useWholeTeam,
} from "./choices";
export { ScrollSyncContext, ScrollSyncContextProvider } from "./ScrollSyncContext";
export * from "./scheduleStore";
export {
	useRecordSelectedDateOffsetFromToday,
	useSelectedDateWithPause,
	useSelectToday,
} from "./selectedDate";
