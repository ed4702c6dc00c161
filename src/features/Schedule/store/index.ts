export {
	membersToShow,
	useFollowTeam,
	useScheduleViewStorage,
	useSyncScheduleViewWithStorage,
} from "./scheduleViewStorage";
