import * as names from "./names";
import { type Place, type RouteName, routePlaces } from "./places";

/** The three sets of tabs. */
export type Layout = "classic" | "flattened" | "pointOfSale";

const tabPlaces: Record<Layout, Place> = {
	classic: "classicTabs",
	flattened: "flatTabs",
	pointOfSale: "posTabs",
};

/** The tabs of a layout, in its navigator's order. */
export const tabRoutes = (layout: Layout): RouteName[] =>
	(Object.keys(routePlaces) as RouteName[]).filter((name) =>
		routePlaces[name].includes(tabPlaces[layout]),
	);

interface Person {
	layout: Layout;
	isAdmin: boolean;
	canViewMessages: boolean;
}

/** The routes that this user's navigators leave out. */
export function absentRoutes({ layout, isAdmin, canViewMessages }: Person): RouteName[] {
	const isFlattened = layout === "flattened";
	const conditions: [present: boolean, ...RouteName[]][] = [
		[isFlattened, names.FLAT_NAV_SCHEDULE_TAB_ROUTE],
		[layout !== "pointOfSale", names.INVOICE_STACK_ROUTE],
		[isFlattened && canViewMessages, names.SMS_CONVERSATION_STACK_ROUTE],
		[canViewMessages, names.SMS_CONVERSATION_LIST_ROUTE, names.SMS_CONVERSATION_ROUTE],
		[isAdmin, names.ACTIVITY_FEED_ROUTE, names.BUSINESS_HEALTH_VIEW_ROUTE],
	];
	return conditions.flatMap(([present, ...routes]) => (present ? [] : routes));
}

/** The current layout; the navigators update it. */
let shown: { layout: Layout; absent: readonly RouteName[] } = { layout: "classic", absent: [] };

export const showLayout = (layout: Layout, absent: readonly RouteName[]): void => {
	shown = { layout, absent };
};
export const currentLayout = (): Layout => shown.layout;
export const isAbsent = (name: RouteName): boolean => shown.absent.includes(name);
