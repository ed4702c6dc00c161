import { isUnavailable } from "./layout";
import * as names from "./names";
import { groupsOfRoute, type RouteName, type ScreenGroup } from "./screenGroups";

/**
 * The groups of screens in each stack, by the route that contains the stack. It has their screens in this order. `common`
 * adds the screens of work objects.
 */
export const groupsOfStack = {
	[names.HOME_TAB_ROUTE]: ["home", "common"],
	[names.SCHEDULE_TAB_ROUTE]: ["schedule", "common"],
	[names.TIMESHEET_TAB_ROUTE]: ["timesheet", "common"],
	[names.SEARCH_TAB_ROUTE]: ["search", "common"],
	[names.MORE_TAB_ROUTE]: ["more", "common"],
	[names.FLAT_NAV_QUOTES_TAB_ROUTE]: ["flatQuotes", "common"],
	[names.FLAT_NAV_JOBS_TAB_ROUTE]: ["flatJobs", "common"],
	[names.FLAT_NAV_INVOICES_TAB_ROUTE]: ["flatInvoices", "common"],
	[names.FLAT_NAV_CLIENTS_TAB_ROUTE]: ["flatClients", "common"],
	[names.FLAT_NAV_SCHEDULE_TAB_ROUTE]: ["schedule", "common"],
	[names.SMS_CONVERSATION_STACK_ROUTE]: ["smsConversation", "common"],
	[names.INVOICE_STACK_ROUTE]: ["common"],
	[names.POS_HOME_TAB_ROUTE]: ["posHome"],
	[names.POS_CLIENTS_TAB_ROUTE]: ["posClients"],
	[names.POS_PAYMENTS_TAB_ROUTE]: ["posPayments"],
	[names.POS_SETTINGS_STACK_ROUTE]: ["posSettings"],
	[names.BRISKO_PAYMENTS_SET_UP_STACK_ROUTE]: ["paymentsSetUp"],
	[names.POS_PAYMENTS_SET_UP_STACK_ROUTE]: ["posPaymentsSetUp"],
	[names.MONEY_MANAGEMENT_STACK_ROUTE]: [
		"money",
		"moneyModal",
		"moneyLoading",
		"moneySignUp",
		"moneyWaiting",
	],
} satisfies Partial<Record<RouteName, ScreenGroup[]>>;

export type StackRoute = keyof typeof groupsOfStack;

export const isStack = (name: string): name is StackRoute => name in groupsOfStack;

/** The screens of these groups, in the navigator's order. */
export const routesInGroups = (groups: readonly ScreenGroup[]): RouteName[] => {
	const allRoutes = Object.keys(groupsOfRoute) as RouteName[];
	return groups.flatMap((group) => allRoutes.filter((name) => groupsOfRoute[name].includes(group)));
};

/** The first screen of a stack. */
export const firstScreen = (stackName: StackRoute): RouteName =>
	routesInGroups(groupsOfStack[stackName])[0] as RouteName;

/** Whether the stack contains this route, and this user has both. */
export function stackHasRoute(stackName: string, name: RouteName): boolean {
	if (!isStack(stackName) || isUnavailable(stackName) || isUnavailable(name)) return false;
	const groups: readonly ScreenGroup[] = groupsOfStack[stackName];
	return groupsOfRoute[name].some((group) => groups.includes(group));
}

/**
 * The routes from one of `roots` to `name`, outermost first, including both ends. E.g. the money home is reached through
 * the More tab and the money stack. Empty if there is no path.
 */
export function pathToRoute(name: RouteName, roots: readonly string[]): RouteName[] {
	const parent = roots.find((root) => stackHasRoute(root, name));
	if (parent) return [parent as RouteName, name];
	for (const stackName of Object.keys(groupsOfStack) as StackRoute[]) {
		if (!stackHasRoute(stackName, name)) continue;
		const stackParent = roots.find((root) => stackHasRoute(root, stackName));
		if (stackParent) return [stackParent as RouteName, stackName, name];
	}
	return [];
}
