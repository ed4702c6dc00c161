export * from "./options";
export { RecurringScheduler } from "./RecurringScheduler";
export { RecurringSelect } from "./RecurringSelect";
export { convertRRuleToRecurrenceOption, readSeriesOption } from "./readRule";
export {
	computeBasicInvoicingRecurrence,
	computeBasicRecurrence,
	computeInvoicingRecurrence,
	computeRecurrence,
	convertWeekdayIntoRRuleDay,
	getLastDay,
} from "./rules";
export { ScheduleDuration } from "./ScheduleDuration";
export { type DateSummaryValues, getSummaryFromRRule } from "./summary";
export { useRecurrencePeriods } from "./useRecurrencePeriods";
export { useTaskRecurrencePeriods } from "./useTaskRecurrencePeriods";
