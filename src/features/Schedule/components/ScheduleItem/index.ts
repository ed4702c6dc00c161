export { ScheduleItem } from "./ScheduleItem";
