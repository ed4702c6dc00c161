import type { RouteName } from "@/navigation/routes";
import * as routes from "@/navigation/routes";

interface Target {
	name: RouteName;
	params?: object;
}
type FindTarget = (id: string, type?: string) => Target | undefined;

/** A record's screen, if the message contains the record's id. */
function recordScreen(name: RouteName, idParameter: string): FindTarget {
	return (id, type) => {
		if (!id) return undefined;
		// With this parameter, a screen that is open already refetches its record.
		const refetchParameter =
			name === routes.QUOTE_VIEW_ROUTE ? { pushNotificationType: type } : { _refresh: Date.now() };
		return { name, params: { [idParameter]: id, ...refetchParameter } };
	};
}

function paymentsSetUpScreen(screen: RouteName, params?: object): FindTarget {
	return () => ({
		name: routes.BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
		params: { screen, params },
	});
}

const schedule: FindTarget = () => ({ name: routes.SCHEDULE_TAB_ROUTE });

/** Maps the service's names of screens to routes. Some of the names are the routes' own. */
const targets: Record<string, FindTarget> = {
	visits: recordScreen(routes.VISIT_VIEW_ROUTE, "visitId"),
	today: schedule,
	schedule,
	basic_tasks: recordScreen(routes.TASK_VIEW_ROUTE, "id"),
	assessment: recordScreen(routes.ASSESSMENT_VIEW_LOADER_ROUTE, "assessmentId"),
	work_requests: recordScreen(routes.REQUEST_VIEW_ROUTE, "requestId"),
	quotes: recordScreen(routes.QUOTE_VIEW_ROUTE, "quoteId"),
	brisko_payments_stripe_launch_push_message: paymentsSetUpScreen(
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
	[routes.BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE]: paymentsSetUpScreen(
		routes.BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE,
	),
	[routes.BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE]: paymentsSetUpScreen(
		routes.BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	),
	[routes.BRISKO_PAYMENTS_HOME_ROUTE]: paymentsSetUpScreen(routes.BRISKO_PAYMENTS_HOME_ROUTE, {
		shouldIgnoreLandingScreen: true,
	}),
};

/** The screen that a message names; undefined for an unknown name. */
export const pushTarget = (resource = "", id = "", type?: string): Target | undefined =>
	Object.hasOwn(targets, resource) ? targets[resource]?.(id, type) : undefined;
