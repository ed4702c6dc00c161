export { TimesheetEditLoader } from "./TimesheetEditLoader";
