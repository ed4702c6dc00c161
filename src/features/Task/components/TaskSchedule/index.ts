export { TaskScheduleFields } from "./TaskScheduleFields";
