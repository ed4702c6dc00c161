export { membersToShow } from "./membersToShow";
export { useScheduleViewStorage, useSyncScheduleViewWithStorage } from "./scheduleViewStorage";
export { useFollowTeam } from "./useFollowTeam";
