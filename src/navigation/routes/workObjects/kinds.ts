export const TYPE_CLIENT = "Client";
export const TYPE_PROPERTY = "Property";
export const TYPE_REQUEST = "Request";
export const TYPE_REQUEST_CREATE = "RequestCreate";
export const TYPE_ASSESSMENT = "Assessment";
export const TYPE_QUOTE = "Quote";
export const TYPE_QUOTE_CREATE = "QuoteCreate";
export const TYPE_JOB = "Job";
export const TYPE_JOB_CREATE = "JobCreate";
export const TYPE_VISIT = "Visit";
export const TYPE_VISIT_SELECT = "VisitSelect";
export const TYPE_INVOICE = "Invoice";
export const TYPE_INVOICE_CREATE = "InvoiceCreate";
export const TYPE_TASK = "Task";
export const TYPE_TASK_CREATE = "TaskCreate";
export const TYPE_SCHEDULE = "Schedule";

/** The tab on which a work object's screen opens. */
export enum TabView {
	Info = 0,
	Notes = 1,
}
