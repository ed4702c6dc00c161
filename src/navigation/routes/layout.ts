import * as names from "./names";
import { groupsOfRoute, type RouteName, type ScreenGroup } from "./screenGroups";

/** The three sets of tabs. */
export type Layout = "classic" | "flattened" | "pointOfSale";

const groupOfTabs: Record<Layout, ScreenGroup> = {
	classic: "classicTabs",
	flattened: "flatTabs",
	pointOfSale: "posTabs",
};

/** The tabs of a layout, in its navigator's order. */
export const tabRoutes = (layout: Layout): RouteName[] =>
	(Object.keys(groupsOfRoute) as RouteName[]).filter((name) =>
		groupsOfRoute[name].includes(groupOfTabs[layout]),
	);

/** The routes that this user's navigators leave out. */
export function findUnavailableRoutes({
	layout,
	isAdmin,
	canViewMessages,
}: {
	layout: Layout;
	isAdmin: boolean;
	canViewMessages: boolean;
}): RouteName[] {
	const isFlattened = layout === "flattened";
	const unavailableRoutes: RouteName[] = [];
	if (!isFlattened) unavailableRoutes.push(names.FLAT_NAV_SCHEDULE_TAB_ROUTE);
	if (layout === "pointOfSale") unavailableRoutes.push(names.INVOICE_STACK_ROUTE);
	if (!isFlattened || !canViewMessages) unavailableRoutes.push(names.SMS_CONVERSATION_STACK_ROUTE);
	if (!canViewMessages)
		unavailableRoutes.push(names.SMS_CONVERSATION_LIST_ROUTE, names.SMS_CONVERSATION_ROUTE);
	if (!isAdmin) unavailableRoutes.push(names.ACTIVITY_FEED_ROUTE, names.BUSINESS_HEALTH_VIEW_ROUTE);
	return unavailableRoutes;
}

/** The current layout; the navigators update it. */
let currentNavigation: { layout: Layout; unavailableRoutes: readonly RouteName[] } = {
	layout: "classic",
	unavailableRoutes: [],
};

export const setCurrentLayout = (layout: Layout, unavailableRoutes: readonly RouteName[]): void => {
	currentNavigation = { layout, unavailableRoutes };
};
export const currentLayout = (): Layout => currentNavigation.layout;
export const isUnavailable = (name: RouteName): boolean =>
	currentNavigation.unavailableRoutes.includes(name);
