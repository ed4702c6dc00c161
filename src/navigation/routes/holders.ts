import { isAbsent } from "./layout";
import * as names from "./names";
import { type Place, type RouteName, routePlaces } from "./places";

/**
 * The stack that each nesting route shows, as the places whose screens it lists, in that order.
 * `common` brings the work-object screens along.
 */
export const stackPlaces = {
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
} satisfies Partial<Record<RouteName, Place[]>>;

export type StackRoute = keyof typeof stackPlaces;

export const isStack = (name: string): name is StackRoute => name in stackPlaces;

/** The screens of a place, in the order in which its navigator lists them. */
export const routesAt = (places: readonly Place[]): RouteName[] => {
	const all = Object.keys(routePlaces) as RouteName[];
	return places.flatMap((place) => all.filter((name) => routePlaces[name].includes(place)));
};

/** The screen that a nesting route opens on. */
export const firstScreen = (holder: StackRoute): RouteName =>
	routesAt(stackPlaces[holder])[0] as RouteName;

/** Whether the stack that `holder` shows lists `name` among its screens. */
export function holds(holder: string, name: RouteName): boolean {
	if (!isStack(holder) || isAbsent(holder) || isAbsent(name)) return false;
	const places: readonly Place[] = stackPlaces[holder];
	return routePlaces[name].some((place) => places.includes(place));
}

/**
 * The nesting routes that lead from one of `roots` to `name`, outermost first, both ends included:
 * the money home stands behind the More tab and the money stack. Empty when none of them leads there.
 */
export function pathTo(name: RouteName, roots: readonly string[]): RouteName[] {
	const direct = roots.find((root) => holds(root, name));
	if (direct) return [direct as RouteName, name];
	for (const between of Object.keys(stackPlaces) as StackRoute[]) {
		if (!holds(between, name)) continue;
		const root = roots.find((candidate) => holds(candidate, between));
		if (root) return [root as RouteName, between, name];
	}
	return [];
}
