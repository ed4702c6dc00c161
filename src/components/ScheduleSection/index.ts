export { getScheduleDisplayString, type Schedule } from "./getScheduleDisplayString";
export { ScheduleSection } from "./ScheduleSection";
export { useFormatSchedule, useScheduleText } from "./useScheduleText";
