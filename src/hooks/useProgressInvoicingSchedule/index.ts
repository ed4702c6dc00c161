export {
	calculateUpdatedScheduledInvoices,
	type ScheduledInvoice,
} from "./calculateUpdatedScheduledInvoices";
export { quoteScheduleNow, useScheduleFollows } from "./useScheduleFollows";
export { PROGRESS_INVOICING_SCHEDULE_UPDATE } from "./useUpdateProgressInvoicingSchedule";
