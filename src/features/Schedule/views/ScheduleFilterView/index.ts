export { ScheduleFilterViewLoader } from "./ScheduleFilterViewLoader";
