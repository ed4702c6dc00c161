export { CompoundListView } from "./CompoundListView";
export { ScheduleColumnHeader } from "./ScheduleColumnHeader";
export { useWidthForMemberCount } from "./useWidthForMemberCount";
