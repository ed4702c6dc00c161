export {
	useNamesOfTeam,
	useScheduleViewStorage,
	useSyncScheduleViewWithStorage,
} from "./scheduleViewStorage";
