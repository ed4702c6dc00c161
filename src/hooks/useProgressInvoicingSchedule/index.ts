export {
	calculateUpdatedScheduledInvoices,
	type ScheduledInvoice,
} from "./calculateUpdatedScheduledInvoices";
export {
	PROGRESS_INVOICING_SCHEDULE_UPDATE,
	useUpdateProgressInvoicingSchedule,
} from "./useUpdateProgressInvoicingSchedule";
