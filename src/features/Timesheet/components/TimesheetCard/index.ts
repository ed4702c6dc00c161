export { RunningTimesheetCard } from "./RunningTimesheetCard";
export { TimesheetCard } from "./TimesheetCard";
export { TimeSheetStatus } from "./types";
