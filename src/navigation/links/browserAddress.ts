import {
	firstScreen,
	groupsOfRoute,
	isStack,
	LANDING_ROUTE,
	MAIN_TABS_ROUTE,
	type RouteName,
	recordId,
	recordParams,
	stackHasRoute,
} from "../routes";

/*
 * Format of the browser's addresses.
 *
 * An address is the path to the open screen, with its record's id: /SCHEDULETab/VisitView/12. Other parameters are left
 * out, since they may be secret, long, or functions. A screen that needs them can't be opened by address. Its address
 * is that of its tab, with the screen's name after a question mark to keep it distinct: /SCHEDULETab?JobEdit.
 */

interface State {
	routes: Route[];
	index?: number;
}
interface Route {
	name: string;
	params?: object;
	state?: State;
}

const isRoute = (name: string): name is RouteName => name in groupsOfRoute;

/** The open screen, preceded by the routes of the navigators around it. */
function wayTo({ routes, index }: State): Route[] {
	const route = routes[index ?? routes.length - 1] as Route;
	// The tabs within a record's screen have no addresses.
	if (!isStack(route.name) && route.name !== MAIN_TABS_ROUTE) return [route];
	if (route.state) return [route, ...wayTo(route.state)];
	// A navigator that hasn't rendered yet has its path in the parameters.
	const { screen, params } = (route.params ?? {}) as { screen?: string; params?: object };
	return screen ? [route, ...wayTo({ routes: [{ name: screen, params }] })] : [route];
}

export function addressOf(state: State): string {
	const way = wayTo(state);
	const tabs = state.routes.find(({ name }) => name === MAIN_TABS_ROUTE);
	const tab = tabs && wayTo({ routes: [tabs] })[1]?.name;
	const open = way.at(-1) as Route;

	const names = way.map(({ name }) => name).filter((name) => name !== MAIN_TABS_ROUTE);
	if (tab && names[0] !== tab) names.unshift(tab);
	const holder = names.at(-2);
	if (holder && isStack(holder) && firstScreen(holder) === open.name) names.pop();

	const id = recordId(open.name, open.params);
	const given = Object.values(open.params ?? {}).some((value) => value !== undefined);
	if (id === undefined && given && names.at(-1) === open.name) {
		return `/${tab ?? ""}?${open.name}`;
	}
	return `/${[...names, ...(id === undefined ? [] : [id])].map(encodeURIComponent).join("/")}`;
}

/** The routes of the stack in `holder`, with its first screen at the bottom. */
function routesIn(holder: RouteName, way: RouteName[], params?: object): Route[] {
	const first = isStack(holder) ? [{ name: firstScreen(holder) }] : [];
	return way[0] === first[0]?.name ? [route(way, params)] : [...first, route(way, params)];
}

function route([name, ...rest]: RouteName[], params?: object): Route {
	if (!rest.length) return { name: name as string, params };
	return { name: name as string, state: { routes: routesIn(name as RouteName, rest, params) } };
}

export function stateOf(address: string): State | undefined {
	const parts = (address.split("?")[0] as string)
		.split("/")
		.filter(Boolean)
		.map(decodeURIComponent);
	const way = parts.filter(isRoute);
	const [first, ...rest] = way;
	if (!first) return undefined;
	const param = recordParams[way.at(-1) as RouteName];
	const id = parts.length > way.length ? parts.at(-1) : undefined;
	const params = param && id ? { [param]: id } : undefined;

	const isTab = groupsOfRoute[first].some((place) => place.endsWith("Tabs"));
	// These are the onboarding screens before a new owner's tabs. They choose the next screen themselves.
	if (!isTab && groupsOfRoute[first].includes("root")) return undefined;
	if (!isTab) {
		const isSignedOut = groupsOfRoute[first].includes("signIn") && first !== LANDING_ROUTE;
		return { routes: [...(isSignedOut ? [{ name: LANDING_ROUTE }] : []), route(way, params)] };
	}
	const isInTab = rest[0] && stackHasRoute(first, rest[0]);
	const tabs = { routes: [route(isInTab ? way : [first], isInTab ? params : undefined)] };
	const above = rest.length && !isInTab ? [route(rest, params)] : [];
	return { routes: [{ name: MAIN_TABS_ROUTE, state: tabs }, ...above] };
}
