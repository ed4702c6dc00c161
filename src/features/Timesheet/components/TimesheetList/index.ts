export { TimesheetList } from "./TimesheetList";
