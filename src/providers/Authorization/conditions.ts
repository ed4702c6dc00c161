import type { Capabilities } from "./capabilities";

export const BRISKO_AI_MOBILE_NON_ADMIN_LAB_NAME = "Hey Brisko Alpha";

/** All permission rules by name. Levels don't include each other: the service grants "read" and "manage" separately. */
export const conditions = {
	viewActivityFeed: ({ hasFeature, isAccountAdmin }) =>
		isAccountAdmin && hasFeature("Activity Feed"),
	viewArrivalWindows: ({ hasFeature }) => hasFeature("Arrival Windows"),
	viewAutomatedReviews: ({ can, hasFeature }) =>
		hasFeature("Automated Reviews") && can("manage", "marketingSuite"),

	viewClientsList: ({ can }) => can("list", "clients"),
	viewClients: ({ can }) => can("read", "clients"),
	viewClientPhone: ({ can }) => can("read", "clients"),
	createClients: ({ can }) => can("create", "clients"),
	editClients: ({ can }) => can("write", "clients"),

	viewClientWorkList: ({ can }) =>
		can("read", "workRequests") ||
		can("read", "quotes") ||
		can("read", "jobs") ||
		can("read", "invoices"),
	useCustomFields: ({ hasFeature }) => hasFeature("Custom Fields"),

	createExpenses: ({ can, hasFeature }) => hasFeature("Expenses") && can("create", "expenses"),
	manageExpenses: ({ can }) => can("manage", "expenses"),

	createWaypoint: ({ hasFeature }) => hasFeature("Gps Tracking"),

	viewInvoicesList: ({ can }) => can("list", "invoices"),
	viewInvoices: ({ can }) => can("read", "invoices"),
	createInvoices: ({ can }) => can("create", "invoices"),
	editInvoices: ({ can }) => can("write", "invoices"),
	deleteInvoices: ({ can }) => can("delete", "invoices"),

	viewBriskoAssistant: ({ hasFeature }) => hasFeature("Brisko Assistant"),
	briskoAiBusinessAdvice: ({ isAccountAdmin }) => isAccountAdmin,

	briskoAiMobileNonAdminLabEnabled: ({ inLab }) => inLab(BRISKO_AI_MOBILE_NON_ADMIN_LAB_NAME),

	viewJobForms: ({ can, hasFeature }) =>
		hasFeature("Job Forms") && can("read", "formsAndChecklists"),
	editJobForms: ({ can, hasFeature }) =>
		hasFeature("Job Forms") && can("write", "formsAndChecklists"),

	viewJobsList: ({ can, hasFeature }) => hasFeature("Scheduling Jobs Notes") && can("list", "jobs"),
	viewJobs: ({ can, hasFeature }) => hasFeature("Scheduling Jobs Notes") && can("read", "jobs"),
	createJobs: ({ can, hasFeature }) => hasFeature("Scheduling Jobs Notes") && can("create", "jobs"),
	editJobs: ({ can, hasFeature }) => hasFeature("Scheduling Jobs Notes") && can("write", "jobs"),
	deleteJobs: ({ can, hasFeature }) => hasFeature("Scheduling Jobs Notes") && can("delete", "jobs"),

	manageLeadAttribution: ({ hasFeature }) => hasFeature("Lead Attribution"),
	viewLeads: ({ hasFeature }) => hasFeature("Lead Organization"),
	manageLocationTimers: ({ can, hasFeature }) =>
		hasFeature("Time Sheets") && can("create", "timeSheetEntries") && can("read", "scheduledItems"),
	editReferralSourceAttribution: ({ can, hasFeature }) =>
		hasFeature("Marketing Client Referrals") && can("write", "clients"),

	/** The company's details, team and business figures. */
	manageCompany: ({ isAccountAdmin, isAccountOwner }) => isAccountAdmin || isAccountOwner,
	/** Payouts of the clients' payments. */
	managePayouts: ({ isAccountOwner }) => isAccountOwner,

	viewMessageCenter: ({ hasRestFeature }) => hasRestFeature("messagingCenterEnabled"),
	viewMessageCenterMessages: ({ can, hasRestFeature }) =>
		hasRestFeature("messagingCenterEnabled") && can("read", "twoWaySms"),

	viewMobilePOSPilot: ({ hasFeature }) => hasFeature("Mobile Pos Pilot"),
	viewPOSClientsList: ({ can, hasFeature }) =>
		hasFeature("Mobile Pos Pilot") && can("list", "clients"),
	viewPOSPaymentsList: ({ can, hasFeature }) =>
		hasFeature("Mobile Pos Pilot") && can("list", "invoices"),
	createPOSPayments: ({ can, hasFeature }) =>
		hasFeature("Mobile Pos Pilot") && can("create", "invoices"),

	viewScheduleTab: ({ can }) => can("read", "scheduledItems"),
	viewSearchTab: ({ can }) =>
		can("list", "clients") ||
		can("list", "quotes") ||
		can("list", "jobs") ||
		can("list", "workRequests") ||
		can("list", "invoices"),
	viewFlatNavClientsTab: ({ can, hasRestFeature }) =>
		hasRestFeature("mobileFlattenedNavEnabled") && can("list", "clients"),
	viewFlatNavQuotesTab: ({ can, hasRestFeature }) =>
		hasRestFeature("mobileFlattenedNavEnabled") && can("list", "quotes"),
	viewFlatNavJobsTab: ({ can, hasFeature, hasRestFeature }) =>
		hasRestFeature("mobileFlattenedNavEnabled") &&
		can("list", "jobs") &&
		hasFeature("Scheduling Jobs Notes"),
	viewFlatNavInvoicesTab: ({ can, hasRestFeature }) =>
		hasRestFeature("mobileFlattenedNavEnabled") && can("list", "invoices"),
	viewFlattenedNav: ({ hasRestFeature }) => hasRestFeature("mobileFlattenedNavEnabled"),
	viewHomeTab: ({ isAccountAdmin }) => isAccountAdmin,

	deleteNotes: ({ can }) =>
		can("delete", "clientNotes") &&
		can("delete", "workRequestNotes") &&
		can("delete", "quoteNotes") &&
		can("delete", "jobNotes") &&
		can("delete", "invoiceNotes"),
	viewClientNotes: ({ can }) => can("read", "clientNotes"),
	editClientNotes: ({ can }) => can("write", "clientNotes"),
	viewInvoiceNotes: ({ can }) => can("read", "invoiceNotes"),
	editInvoiceNotes: ({ can }) => can("write", "invoiceNotes"),
	viewJobNotes: ({ can }) => can("read", "jobNotes"),
	editJobNotes: ({ can }) => can("write", "jobNotes"),
	viewQuoteNotes: ({ can }) => can("read", "quoteNotes"),
	editQuoteNotes: ({ can }) => can("write", "quoteNotes"),
	viewRequestNotes: ({ can }) => can("read", "workRequestNotes"),
	editRequestNotes: ({ can }) => can("write", "workRequestNotes"),
	viewClientMedia: ({ can }) => can("read", "clientMedia"),

	sendOnMyWayText: ({ hasFeature }) => hasFeature("On My Way"),
	accessOnMyWayText: ({ hasFeature }) => hasFeature("On My Way", "available"),

	viewPricing: ({ can }) => can("read", "pricing"),
	viewProductsAndServices: ({ can, hasFeature }) =>
		(hasFeature("Work Requests") && can("read", "workRequests")) ||
		can("read", "quotes") ||
		can("read", "jobs") ||
		can("read", "scheduledItems") ||
		can("read", "invoices"),
	progressInvoicingSchedules: ({ hasFeature }) => hasFeature("Progress Invoicing Schedules"),
	editQuoteMargins: ({ hasFeature }) => hasFeature("Quote Margins"),

	viewQuotesList: ({ can }) => can("list", "quotes"),
	viewQuotes: ({ can }) => can("read", "quotes"),
	createQuotes: ({ can }) => can("create", "quotes"),
	editQuotes: ({ can }) => can("write", "quotes"),
	deleteQuotes: ({ can }) => can("delete", "quotes"),
	editChoiceSet: ({ can, hasFeature }) => hasFeature("Quote Choice Sets") && can("write", "quotes"),

	manageReceptionist: ({ can, hasFeature }) =>
		hasFeature("Ai Receptionist") && can("full", "aiReceptionist"),
	viewReports: ({ can }) => can("read", "reports"),

	viewRequestsList: ({ can, hasFeature }) =>
		hasFeature("Work Requests") && can("list", "workRequests"),
	viewRequests: ({ can, hasFeature }) => hasFeature("Work Requests") && can("read", "workRequests"),
	createRequests: ({ can, hasFeature }) =>
		hasFeature("Work Requests") && can("create", "workRequests"),
	editRequests: ({ can, hasFeature }) =>
		hasFeature("Work Requests") && can("write", "workRequests"),
	deleteRequests: ({ can, hasFeature }) =>
		hasFeature("Work Requests") && can("delete", "workRequests"),

	viewSalespersonAttribution: ({ hasFeature }) => hasFeature("Salesperson Attribution"),

	viewSchedule: ({ can, hasFeature }) =>
		can("read", "scheduledItems") && hasFeature("Scheduling Jobs Notes"),
	createSchedule: ({ can }) => can("create", "scheduledItems"),
	editSchedule: ({ can }) => can("write", "scheduledItems"),
	manageSchedule: ({ can }) => can("manage", "scheduledItems"),
	deleteSchedule: ({ can }) => can("manage", "scheduledItems") && can("delete", "scheduledItems"),
	viewScheduledItems: ({ can }) => can("read", "scheduledItems"),

	manageOnlineBookingNotifications: ({ hasFeature, isAccountAdmin }) =>
		isAccountAdmin && hasFeature("Self Serve Bookings"),
	viewSetupExperience: ({ can, hasFeature }) =>
		can("full", "setupExperience") && hasFeature("Setup Experience"),

	sendSms: ({ hasFeature }) => hasFeature("Sms Messaging"),
	viewTwoWaySms: ({ can }) => can("read", "twoWaySms"),

	viewIntercomChat: ({ hasFeature }) => hasFeature("Support"),

	createTasks: ({ can, hasFeature }) =>
		can("create", "scheduledItems") && hasFeature("Scheduling Jobs Notes"),
	editTasks: ({ can, hasFeature }) =>
		can("write", "scheduledItems") && hasFeature("Scheduling Jobs Notes"),
	deleteTasks: ({ can, hasFeature }) =>
		can("delete", "scheduledItems") && hasFeature("Scheduling Jobs Notes"),

	viewTimer: ({ can, hasFeature }) => hasFeature("Time Sheets") && can("read", "timeSheetEntries"),
	editTimer: ({ can, hasFeature }) => hasFeature("Time Sheets") && can("write", "timeSheetEntries"),
	manageTimer: ({ can, hasFeature }) =>
		hasFeature("Time Sheets") && can("manage", "timeSheetEntries"),
	createTimer: ({ can }) => can("create", "timers"),
	viewTimesheetTab: ({ can }) => can("create", "timers") && can("read", "timeSheetEntries"),
	startTimer: ({ can, hasFeature }) => hasFeature("Time Sheets") && can("create", "timers"),

	createTimesheetEntries: ({ can }) => can("read", "timeSheetEntries"),
	editTransactions: ({ can }) => can("write", "transactions"),

	createVisit: ({ can }) => can("read", "jobs") && can("write", "scheduledItems"),
	deleteVisit: ({ can }) => can("delete", "scheduledItems"),
	completeVisit: ({ can }) => can("create", "scheduledItems"),
	editVisitInstructions: ({ can }) => can("write", "scheduledItems"),
	editVisitDetails: ({ can }) => can("write", "scheduledItems"),

	viewWisetack: ({ hasFeature }) => hasFeature("Wisetack"),
} satisfies Record<string, (capabilities: Capabilities) => boolean | undefined>;

export type RuleName = keyof typeof conditions;
