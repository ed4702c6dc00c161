import type { RouteName } from "@/navigation/routes";
import * as names from "@/navigation/routes";
import type { RuleName } from "@/providers/Authorization";

/**
 * The rights that a screen requires. Menus check them here, and so do links, notifications and the assistant. Every
 * user may open a screen that isn't listed.
 */
const screenRights: Partial<Record<RouteName, readonly RuleName[]>> = {
	[names.SCHEDULE_TAB_ROUTE]: ["viewScheduleTab"],
	[names.TIMESHEET_TAB_ROUTE]: ["viewTimesheetTab", "viewTimer"],
	[names.TIMESHEET_ROUTE]: ["viewTimesheetTab", "viewTimer"],
	[names.SEARCH_TAB_ROUTE]: ["viewSearchTab"],
	[names.SEARCH_ROUTE]: ["viewSearchTab"],
	[names.ACTIVITY_FEED_ROUTE]: ["viewActivityFeed"],
	[names.BUSINESS_HEALTH_VIEW_ROUTE]: ["manageCompany"],
	[names.SMS_CONVERSATION_LIST_ROUTE]: ["viewMessageCenterMessages"],
	[names.SMS_CONVERSATION_ROUTE]: ["viewMessageCenterMessages"],
	[names.COMPANY_DETAILS_ROUTE]: ["manageCompany"],
	[names.MANAGE_TEAM_ROUTE]: ["manageCompany"],
	[names.REFERRALS_ROUTE]: ["manageCompany"],
	[names.RECEPTIONIST_DASHBOARD_ROUTE]: ["manageReceptionist"],
	[names.BRISKO_PAYMENTS_SET_UP_STACK_ROUTE]: ["managePayouts"],
	[names.MONEY_MANAGEMENT_STACK_ROUTE]: ["managePayouts"],
	[names.MONEY_MANAGEMENT_ROUTE]: ["managePayouts"],

	[names.CLIENT_VIEW_ROUTE]: ["viewClients"],
	[names.REQUEST_VIEW_ROUTE]: ["viewRequests"],
	[names.QUOTE_VIEW_ROUTE]: ["viewQuotes"],
	[names.JOB_VIEW_ROUTE]: ["viewJobs"],
	[names.INVOICE_VIEW_ROUTE]: ["viewInvoices"],
	[names.VISIT_VIEW_ROUTE]: ["viewScheduledItems"],
	[names.TASK_VIEW_ROUTE]: ["viewScheduledItems"],
	[names.ASSESSMENT_VIEW_LOADER_ROUTE]: ["viewScheduledItems"],

	[names.CLIENT_CREATE_ROUTE]: ["createClients"],
	[names.REQUEST_CREATE_ROUTE]: ["createRequests"],
	// Without seeing prices, no line can be added to a quote or an invoice.
	[names.QUOTE_CREATE_ROUTE]: ["createQuotes", "viewPricing"],
	[names.INVOICE_CREATE_ROUTE]: ["createInvoices", "viewPricing"],
	[names.JOB_CREATE_ROUTE]: ["createJobs"],
	[names.TASK_CREATE_ROUTE]: ["createTasks"],
	[names.EXPENSE_CREATE_ROUTE]: ["createExpenses"],
};

export const mayOpen = (name: RouteName, can: (right: RuleName) => boolean): boolean =>
	(screenRights[name] ?? []).every((right) => can(right));
