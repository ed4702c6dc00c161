export {
	ProgressInvoicingScheduleCard,
	type ScheduledQuoteInvoice,
} from "./ProgressInvoicingScheduleCard";
