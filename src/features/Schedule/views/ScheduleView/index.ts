export { ScheduleView } from "./ScheduleView";
