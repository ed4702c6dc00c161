import * as names from "../routes";
import { type IncomingLink, type RouteName, recordParams } from "../routes";

/** Screens that need no parameters. */
const screensWithoutParams: RouteName[] = [
	names.HOME_ROUTE,
	names.SCHEDULE_TAB_ROUTE,
	names.TIMESHEET_TAB_ROUTE,
	names.SEARCH_TAB_ROUTE,
	names.MORE_TAB_ROUTE,
	names.ACTIVITY_FEED_ROUTE,
	names.BUSINESS_HEALTH_VIEW_ROUTE,
	names.SMS_CONVERSATION_LIST_ROUTE,
	names.COMPANY_DETAILS_ROUTE,
	names.PREFERENCE_SETTING_ROUTE,
	names.MANAGE_TEAM_ROUTE,
	names.SUPPORT_ROUTE,
	names.REFERRALS_ROUTE,
	names.RECEPTIONIST_DASHBOARD_ROUTE,
	names.CLIENT_CREATE_ROUTE,
	names.REQUEST_CREATE_ROUTE,
	names.QUOTE_CREATE_ROUTE,
	names.JOB_CREATE_ROUTE,
	names.INVOICE_CREATE_ROUTE,
	names.TASK_CREATE_ROUTE,
	names.BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
];

/** Screens that need only their record's id. */
const recordScreens: RouteName[] = [
	names.CLIENT_VIEW_ROUTE,
	names.REQUEST_VIEW_ROUTE,
	names.QUOTE_VIEW_ROUTE,
	names.JOB_VIEW_ROUTE,
	names.VISIT_VIEW_ROUTE,
	names.INVOICE_VIEW_ROUTE,
	names.TASK_VIEW_ROUTE,
	names.ASSESSMENT_VIEW_LOADER_ROUTE,
	names.SMS_CONVERSATION_ROUTE,
];

const isId = (value: string | undefined) => /^[\w+/-]{1,64}={0,2}$/.test(value ?? "");

/** The values of a link's `deep_link_sub1` to `deep_link_sub10`. */
export type DeferredValues = Partial<Record<string, unknown>>;

/** The numbers of the values that hold a parameter as `key,value`. The second value is the screen's name. */
const PARAMETER_NUMBERS = [3, 4, 5, 6, 7, 8, 9, 10];

/** The screen that a link names, and its parameters. */
export function navigationParamsFromDetails(details: DeferredValues) {
	const params: Partial<Record<string, string>> = {};
	for (const number of PARAMETER_NUMBERS) {
		const pair = details[`deep_link_sub${number}`];
		if (typeof pair !== "string" || !pair) continue;
		const [key = "", ...values] = pair.split(",");
		// A value may contain commas.
		params[key] = values.length ? values.join(",") : undefined;
	}
	return { name: details.deep_link_sub2, params };
}

/**
 * The screen that an external link may open: one from a fixed list, with at most its record's id. Anybody can create
 * such a link, so it must not provide addresses to show or texts to fill in.
 */
export function checkedScreen({
	name,
	params,
}: ReturnType<typeof navigationParamsFromDetails>): IncomingLink | undefined {
	const plainScreen = screensWithoutParams.find((route) => route === name);
	if (plainScreen) return { name: plainScreen };
	const recordScreen = recordScreens.find((route) => route === name);
	if (!recordScreen) return undefined;
	const idParam = recordParams[recordScreen] as string;
	const id = params[idParam];
	return isId(id) ? { name: recordScreen, params: { [idParam]: id } } : undefined;
}
