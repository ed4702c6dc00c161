export { useSelectedDate } from "@/providers/SessionStore";
export {
	useSelectedAssignedUsers,
	useShowUnscheduledToggle,
	useWeekendToggle,
} from "./choices";
export { ScrollSyncContext, ScrollSyncContextProvider } from "./ScrollSyncContext";
export * from "./scheduleStore";
export {
	useRecordSelectedDateOffsetFromToday,
	useSelectedDateWithPause,
	useSelectToday,
} from "./selectedDate";
