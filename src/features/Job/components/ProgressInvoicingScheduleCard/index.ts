export { ProgressInvoicingScheduleCard } from "./ProgressInvoicingScheduleCard";
