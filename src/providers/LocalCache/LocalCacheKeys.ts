/** What is kept on the phone between two visits of a screen. */
export enum LocalCacheKeys {
	CLIENT_CREATE = "ClientCreate",
	JOB_CREATE = "JobCreate",
	TASK_CREATE = "TaskCreate",
	QUOTE_CREATE = "QuoteCreate",
	INVOICE_CREATE = "InvoiceCreate",
	TIME_SHEET_CLOCKED_IN_STATE = "TimeSheetClockedInState",
	EXPENSE_CREATE = "ExpenseCreate",
	/** No draft. */
	INVALID = "invalid",
	INCONSISTENT_TIMEZONE_BANNER_CLOSED = "InconsistentTimezoneBannerClosed",
	SCHEDULE = "schedule",
	JOB_FORM_EDIT = "JobFormEdit",
	QUOTE_CHOICE_SET = "QuoteChoiceSet",
	NOTE_DRAFT = "NoteDraft",
}
