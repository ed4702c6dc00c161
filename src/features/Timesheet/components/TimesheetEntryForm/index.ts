export { type TimeSheetEntryInput, TimesheetEntryForm } from "./TimesheetEntryForm";
