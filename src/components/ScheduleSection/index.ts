export { getScheduleDisplayString, type Schedule } from "./getScheduleDisplayString";
export { ScheduleSection } from "./ScheduleSection";
export { useScheduleText } from "./useScheduleText";
