export { ScheduleNavigator } from "./ScheduleNavigator";
