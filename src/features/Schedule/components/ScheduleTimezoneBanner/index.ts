export { ScheduleTimezoneBanner } from "./ScheduleTimezoneBanner";
