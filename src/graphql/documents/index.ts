export {
	ClientBillingAddressFragment,
	ClientContactFragment,
	ClientPhonesFragment,
	ClientSectionsFragment,
} from "./clients";
export { CustomFieldDefaultsFragment, CustomFieldFragment } from "./customFields";
export {
	AccountJobFormsFragment,
	FormItem,
	FormItemGroup,
	FormSection,
	JOB_CREATE_JOB_FORM_SELECT_QUERY,
	JOB_EDIT_JOB_FORM_SELECT_QUERY,
	JobFormFragment,
	VISIT_FORM_SUBMISSION,
} from "./forms";
export { NoteFragment } from "./notes";
export { AssignedUsersFragment, ClientActionItemFragment, SalespersonFragment } from "./people";
export {
	CoordinatesFragment,
	HeaderAddressFragment,
	InvoiceBillingAddressFragment,
	PropertyActionItemFragment,
	PropertyAddressFragment,
} from "./places";
export { WORK_OBJECT_PREVIEW_PDF, WorkflowObjectType } from "./previewPdf";
export {
	QuotePaymentScheduleFragment,
	QuoteStateFragment,
	QuoteWithLinesFragment,
} from "./quotes";
export {
	ARCHIVE_REQUEST,
	ASSESSMENT_COMPLETE,
	ASSESSMENT_CREATE_WAYPOINT,
	ASSESSMENT_UNCOMPLETE,
	AssessmentActionsFragment,
	AssessmentScheduleDateDetailsFragment,
	RequestActionsFragment,
	RequestAssessmentFragment,
	RequestDetailsFragment,
	RequestHeaderFragment,
	RequestLineItemFragment,
	RequestLineItemsFragment,
	RequestOverviewCardFragment,
	RequestTabFragment,
	RequestTitleFragment,
	RequestViewFragment,
	UNARCHIVE_REQUEST,
} from "./requests";
export {
	EventFragment,
	SCHEDULE_DID_CHANGE_SUBSCRIPTION,
	SCHEDULED_ITEMS_QUERY,
	ScheduledItemPlaceFragment,
	ScheduleTimeSheetEntryFragment,
} from "./schedule";
export { TASK_QUERY, TaskDetailsFragment } from "./tasks";
export {
	CLOCKING_IN_MUTATION,
	CLOCKING_OUT_MUTATION,
	OFFLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE,
	ONLINE_TIME_TRACKING_ENTRY_CREATED_LOG_MESSAGE,
	TIME_SHEET_ENTRY_CREATE_WAYPOINT,
	TIMESHEET_ENTRIES_QUERY,
	timeSheetEntryResult,
	VISIT_TIMER_START,
	VISIT_TIMER_STOP,
	WEEKLY_TIME_TRACKED_QUERY,
} from "./timeSheets";
export { VisitDetailsFragment, VisitJobFormsFragment } from "./visits";
export {
	FINANCED_FRAGMENT,
	InvoiceLineItemsFragment,
	InvoicePaymentFragment,
	JobLineItemsFragment,
	LineItemFragment,
	LineItemImageFragment,
	LinkedJobFragment,
	LinkedQuoteFragment,
	LinkedRequestFragment,
	TaxDetailsFragment,
} from "./workObjects";
