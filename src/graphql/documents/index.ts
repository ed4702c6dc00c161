export { ClientContactFragment, ClientPhonesFragment } from "./clients";
export { NoteFragment } from "./notes";
export { AssignedUsersFragment, ClientActionItemFragment, SalespersonFragment } from "./people";
export {
	CoordinatesFragment,
	HeaderAddressFragment,
	InvoiceBillingAddressFragment,
	PropertyActionItemFragment,
	PropertyAddressFragment,
} from "./places";
export {
	SCHEDULE_DID_CHANGE_SUBSCRIPTION,
	SCHEDULED_ITEMS_QUERY,
	ScheduleTimeSheetEntryFragment,
} from "./schedule";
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
} from "./timeSheets";
export {
	FINANCED_FRAGMENT,
	LineItemFragment,
	LinkedJobFragment,
	LinkedQuoteFragment,
	LinkedRequestFragment,
	TaxDetailsFragment,
} from "./workObjects";
