import type { RouteName } from "@/navigation/routes";
import * as routes from "@/navigation/routes";

interface Target {
	name: RouteName;
	params?: object;
}
type FindTarget = (id: string, type?: string) => Target | undefined;

/** Finds a record's screen, if the message contains the record's id. */
const record =
	(name: RouteName, param: string): FindTarget =>
	(id, type) =>
		id
			? {
					name,
					params: {
						[param]: id,
						// With these parameters, a screen that is open already refetches its record.
						...(name === routes.QUOTE_VIEW_ROUTE
							? { pushNotificationType: type }
							: { _refresh: Date.now() }),
					},
				}
			: undefined;
const paymentsSetUp =
	(screen: RouteName, params?: object): FindTarget =>
	() => ({
		name: routes.BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
		params: { screen, params },
	});
const schedule: FindTarget = () => ({ name: routes.SCHEDULE_TAB_ROUTE });

/** Maps the service's names of screens to routes. Some of the names are the routes' own. */
const targets: Record<string, FindTarget> = {
	visits: record(routes.VISIT_VIEW_ROUTE, "visitId"),
	today: schedule,
	schedule,
	basic_tasks: record(routes.TASK_VIEW_ROUTE, "id"),
	assessment: record(routes.ASSESSMENT_VIEW_LOADER_ROUTE, "assessmentId"),
	work_requests: record(routes.REQUEST_VIEW_ROUTE, "requestId"),
	quotes: record(routes.QUOTE_VIEW_ROUTE, "quoteId"),
	brisko_payments_stripe_launch_push_message: paymentsSetUp(
		routes.BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
		{ fromBannerAction: true, fromBannerReturnRoute: routes.HOME_ROUTE },
	),
	[routes.MONEY_MANAGEMENT_ROUTE]: () => ({
		name: routes.MORE_TAB_ROUTE,
		params: {
			screen: routes.MONEY_MANAGEMENT_STACK_ROUTE,
			params: { screen: routes.MONEY_MANAGEMENT_ROUTE, params: {} },
		},
	}),
	[routes.MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE]: () => ({
		name: routes.MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE,
	}),
	[routes.SMS_CONVERSATION_LIST_ROUTE]: () => ({
		name: routes.HOME_TAB_ROUTE,
		params: { screen: routes.SMS_CONVERSATION_LIST_ROUTE },
	}),
	[routes.BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE]: paymentsSetUp(
		routes.BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE,
	),
	[routes.BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE]: paymentsSetUp(
		routes.BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	),
	[routes.BRISKO_PAYMENTS_HOME_ROUTE]: paymentsSetUp(routes.BRISKO_PAYMENTS_HOME_ROUTE, {
		shouldIgnoreLandingScreen: true,
	}),
};

/** The screen that a message names; undefined for an unknown name. */
export const pushTarget = (resource = "", id = "", type?: string): Target | undefined =>
	Object.hasOwn(targets, resource) ? targets[resource]?.(id, type) : undefined;
