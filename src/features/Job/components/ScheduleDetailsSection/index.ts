export { ScheduleDetailsSection } from "./ScheduleDetailsSection";
