export { ListScheduleItem } from "./ListScheduleItem";
