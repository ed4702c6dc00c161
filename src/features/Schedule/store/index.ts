export {
	useScheduleViewStorage,
	useSyncScheduleViewWithStorage,
	useUpdateMemberNames,
} from "./scheduleViewStorage";
