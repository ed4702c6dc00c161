/*
 * Constant tables that bound what the voice model can name: tools, forms, routes, record tabs,
 * work lists and their statuses. The types of tools, forms and lists are derived from the values,
 * so both change together. Other modules filter these tables by the user's rights, or look up in
 * them what the model has asked for; a value that is absent here isn't found. The tables of rights
 * and statuses are keyed by WorkList, so a new list doesn't compile until it has an entry in both.
 */
import {
	InvoiceStatusTypeEnum,
	JobStatusTypeEnum,
	QuoteStatusTypeEnum,
	RequestStatusTypeEnum,
} from "@/graphql/enums";
import {
	ACTIVITY_FEED_ROUTE,
	CLIENT_VIEW_ROUTE,
	ClientViewTabScreenName,
	HOME_ROUTE,
	INVOICE_VIEW_ROUTE,
	InvoiceViewTabScreenName,
	JOB_VIEW_ROUTE,
	JobViewTabScreenName,
	QUOTE_VIEW_ROUTE,
	QuoteViewTabScreenName,
	REQUEST_VIEW_ROUTE,
	RequestViewTabScreenName,
	type RouteName,
	SEARCH_ROUTE,
	SEARCH_TAB_ROUTE,
	SMS_CONVERSATION_LIST_ROUTE,
	TASK_VIEW_ROUTE,
	TIMESHEET_ROUTE,
	TIMESHEET_TAB_ROUTE,
	VISIT_VIEW_ROUTE,
	VisitViewTabScreenName,
} from "@/navigation/routes";
import type { RuleName } from "@/providers/Authorization";

/** All tools, in the order in which the model sees them. */
export const TOOL_NAMES = {
	SCREEN_READER_TOOL_NAME: "SCREEN_READER",
	DELEGATE_TOOL_NAME: "DELEGATE",
	CONFIRM_DELEGATE_TOOL_NAME: "CONFIRM_DELEGATE",
	NAVIGATE_APP_TOOL_NAME: "NAVIGATE_APP",
	NAVIGATE_TO_SCHEDULE_SUBVIEW_TOOL_NAME: "NAVIGATE_TO_SCHEDULE_SUBVIEW",
	SET_TIMESHEET_VIEW_DATE_TOOL_NAME: "SET_TIMESHEET_VIEW_DATE",
	CALL_CLIENT_TOOL_NAME: "CALL_CLIENT",
	DISPUTE_TOOL_NAME: "DISPUTE",
	END_CONVERSATION_TOOL_NAME: "END_CONVERSATION",
	NAVIGATE_TO_VIEW_TOOL_NAME: "NAVIGATE_TO_VIEW",
	NAVIGATE_TO_RECORD_TOOL_NAME: "NAVIGATE_TO_RECORD",
	NAVIGATE_TO_SEARCH_TOOL_NAME: "NAVIGATE_TO_SEARCH",
	GET_BUSINESS_ADVICE_TOOL_NAME: "GET_BUSINESS_ADVICE",
	GET_PRODUCT_USAGE_TOOL_NAME: "GET_PRODUCT_USAGE",
	CLEAR_FORM_FIELD_TOOL_NAME: "CLEAR_FORM_FIELD",
	CREATE_FORM_FOR_WORK_OBJECT_TOOL_NAME: "CREATE_FORM_FOR_WORK_OBJECT",
	DISPOSE_FORM_FOR_WORK_OBJECT_TOOL_NAME: "DISPOSE_FORM_FOR_WORK_OBJECT",
	FETCH_CLIENTS_BY_NAME_TOOL_NAME: "FETCH_CLIENTS_BY_NAME",
	FILL_FORM_FIELD_TOOL_NAME: "FILL_FORM_FIELD",
	SUBMIT_FORM_FOR_WORK_OBJECT_TOOL_NAME: "SUBMIT_FORM_FOR_WORK_OBJECT",
	SEARCH_CLIENT_PROPERTIES_TOOL_NAME: "SEARCH_CLIENT_PROPERTIES",
	SEARCH_PRODUCTS_AND_SERVICES_TOOL_NAME: "SEARCH_PRODUCTS_AND_SERVICES",
	CREATE_FEEDBACK_TOOL_NAME: "CREATE_FEEDBACK",
	SCHEDULE_LOOKUP_TOOL_NAME: "SCHEDULE_LOOKUP",
} as const;
/**
 * A union of the values, not of the keys: "DELEGATE" belongs to it, "DELEGATE_TOOL_NAME" doesn't.
 */
export type ToolName = (typeof TOOL_NAMES)[keyof typeof TOOL_NAMES];

export const FORM_NAMES = {
	CLIENT_CREATE: "clientCreate",
	INVOICE_CREATE: "invoiceCreate",
	JOB_CREATE: "jobCreate",
	PROPERTY_CREATE: "propertyCreate",
	QUOTE_CREATE: "quoteCreate",
	REQUEST_CREATE: "requestCreate",
	TASK_CREATE: "taskCreate",
} as const;
/**
 * Here, too, the values count: "clientCreate" is a form name, "CLIENT_CREATE" isn't.
 */
export type FormName = (typeof FORM_NAMES)[keyof typeof FORM_NAMES];

/**
 * navigateToRecord compares the requested type with the route names on the right, not with keys
 * such as CLIENT. A route added here also needs an entry in recordParams, or the record isn't
 * opened.
 */
export const AI_CAPABLE_RECORD_ROUTES = {
	CLIENT: CLIENT_VIEW_ROUTE,
	QUOTE: QUOTE_VIEW_ROUTE,
	JOB: JOB_VIEW_ROUTE,
	INVOICE: INVOICE_VIEW_ROUTE,
	REQUEST: REQUEST_VIEW_ROUTE,
	VISIT: VISIT_VIEW_ROUTE,
	TASK: TASK_VIEW_ROUTE,
} as const;

/**
 * Candidates for viewRoutes, placed after the view routes below. Two keys have a further use:
 * SEARCH decides whether work lists are available at all, and TIMESHEET whether the tool for the
 * timesheet's date is offered.
 */
export const AI_CAPABLE_TAB_ROUTES = {
	SEARCH: SEARCH_ROUTE,
	SEARCH_TAB: SEARCH_TAB_ROUTE,
	TIMESHEET: TIMESHEET_ROUTE,
	TIMESHEET_TAB: TIMESHEET_TAB_ROUTE,
} as const;

export const AI_CAPABLE_VIEW_ROUTES = {
	HOME: HOME_ROUTE,
	SMS_CONVERSATION_LIST: SMS_CONVERSATION_LIST_ROUTE,
	ACTIVITY_FEED: ACTIVITY_FEED_ROUTE,
} as const;

/** The tabs of a record's screen; it opens on the first unless another one is asked for. */
export const RECORD_TABS: Partial<Record<RouteName, readonly string[]>> = {
	[CLIENT_VIEW_ROUTE]: Object.values(ClientViewTabScreenName),
	[INVOICE_VIEW_ROUTE]: Object.values(InvoiceViewTabScreenName),
	[JOB_VIEW_ROUTE]: Object.values(JobViewTabScreenName),
	[REQUEST_VIEW_ROUTE]: Object.values(RequestViewTabScreenName),
	[QUOTE_VIEW_ROUTE]: Object.values(QuoteViewTabScreenName),
	[VISIT_VIEW_ROUTE]: Object.values(VisitViewTabScreenName),
};

/**
 * The set drops names that several records share: tabs a, b and b, c become a, b, c. Which record
 * has which tab is lost here, so navigateToRecord checks RECORD_TABS again and opens the first tab
 * if the name doesn't fit. Tasks have no entry there and add nothing.
 */
export const AI_CAPABLE_SUB_TAB_ROUTES: readonly string[] = [
	...new Set(Object.values(RECORD_TABS).flat()),
];

/**
 * The order carries over to workListOptions, and from there to the lists named in the message
 * about an unknown list.
 */
export const AI_CAPABLE_WORK_LIST_OPTIONS = [
	"CLIENTS",
	"REQUESTS",
	"QUOTES",
	"JOBS",
	"INVOICES",
] as const;
export type WorkList = (typeof AI_CAPABLE_WORK_LIST_OPTIONS)[number];

/**
 * Looked up by name, so the order may differ from that of the options above.
 */
export const WORK_LIST_PERMISSIONS: Record<WorkList, RuleName> = {
	CLIENTS: "viewClientsList",
	JOBS: "viewJobsList",
	QUOTES: "viewQuotesList",
	INVOICES: "viewInvoicesList",
	REQUESTS: "viewRequestsList",
};

/** The statuses by which each list can be filtered. */
export const WORK_LIST_STATUSES: Record<WorkList, readonly string[]> = {
	CLIENTS: ["isArchived", "isActive", "isLead"],
	JOBS: Object.values(JobStatusTypeEnum),
	QUOTES: Object.values(QuoteStatusTypeEnum),
	INVOICES: Object.values(InvoiceStatusTypeEnum),
	REQUESTS: Object.values(RequestStatusTypeEnum),
};
