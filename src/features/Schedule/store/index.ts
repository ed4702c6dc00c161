export { useScheduleViewStorage, useSyncScheduleViewWithStorage } from "./scheduleViewStorage";
