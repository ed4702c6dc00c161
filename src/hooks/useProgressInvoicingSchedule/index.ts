export {
	calculateUpdatedScheduledInvoices,
	type ScheduledInvoice,
} from "./calculateUpdatedScheduledInvoices";
export { quoteScheduleNow, useRecalculateInstalments } from "./useRecalculateInstalments";
export { PROGRESS_INVOICING_SCHEDULE_UPDATE } from "./useUpdateProgressInvoicingSchedule";
