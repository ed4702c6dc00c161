export {
	calculateUpdatedScheduledInvoices,
	type ScheduledInvoice,
} from "./calculateUpdatedScheduledInvoices";
export { fetchQuoteSchedule, useRecalculateInstalments } from "./useRecalculateInstalments";
export { PROGRESS_INVOICING_SCHEDULE_UPDATE } from "./useUpdateProgressInvoicingSchedule";
