export { TimesheetView } from "./TimesheetView";
