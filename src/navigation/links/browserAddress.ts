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
function pathToOpenScreen({ routes, index }: State): Route[] {
	const route = routes[index ?? routes.length - 1] as Route;
	// The tabs within a record's screen have no addresses.
	if (!isStack(route.name) && route.name !== MAIN_TABS_ROUTE) return [route];
	if (route.state) return [route, ...pathToOpenScreen(route.state)];
	// A navigator that hasn't rendered yet has its path in the parameters.
	const { screen, params } = (route.params ?? {}) as { screen?: string; params?: object };
	if (!screen) return [route];
	return [route, ...pathToOpenScreen({ routes: [{ name: screen, params }] })];
}

const toPathname = (parts: string[]) => `/${parts.map(encodeURIComponent).join("/")}`;

export function addressOf(state: State): string {
	const path = pathToOpenScreen(state);
	const openScreen = path.at(-1) as Route;
	const tabs = state.routes.find(({ name }) => name === MAIN_TABS_ROUTE);
	const openTab = tabs && pathToOpenScreen({ routes: [tabs] })[1]?.name;

	const names = path.map(({ name }) => name).filter((name) => name !== MAIN_TABS_ROUTE);
	// A screen above the tabs has the open tab in its address too.
	if (openTab && names[0] !== openTab) names.unshift(openTab);
	// A stack's first screen has the stack's address.
	const stackName = names.at(-2);
	if (stackName && isStack(stackName) && firstScreen(stackName) === openScreen.name) names.pop();

	const id = recordId(openScreen.name, openScreen.params);
	if (id !== undefined) return toPathname([...names, id]);
	const hasParams = Object.values(openScreen.params ?? {}).some((value) => value !== undefined);
	if (hasParams && names.at(-1) === openScreen.name) return `/${openTab ?? ""}?${openScreen.name}`;
	return toPathname(names);
}

/** The route at the beginning of the path, with the state that leads to the screen at its end. */
function routeTo([name, ...innerPath]: RouteName[], screenParams?: object): Route {
	if (!innerPath.length) return { name: name as string, params: screenParams };
	const innerRoute = routeTo(innerPath, screenParams);
	// A stack has its first screen at the bottom.
	const bottomScreen = name && isStack(name) ? firstScreen(name) : undefined;
	const hasScreenBelow = bottomScreen && bottomScreen !== innerRoute.name;
	const routes = hasScreenBelow ? [{ name: bottomScreen }, innerRoute] : [innerRoute];
	return { name: name as string, state: { routes } };
}

/** The navigation's state for an address. Undefined if the app has to choose its first screen itself. */
export function stateOf(address: string): State | undefined {
	const [pathname = ""] = address.split("?");
	const parts = pathname.split("/").filter(Boolean).map(decodeURIComponent);
	const path = parts.filter(isRoute);
	const [firstRoute, ...innerPath] = path;
	if (!firstRoute) return undefined;
	const idParam = recordParams[path.at(-1) as RouteName];
	const id = parts.length > path.length ? parts.at(-1) : undefined;
	const params = idParam && id ? { [idParam]: id } : undefined;

	const groups = groupsOfRoute[firstRoute];
	const isTab = groups.some((group) => group.endsWith("Tabs"));
	if (!isTab) {
		// These are the onboarding screens before a new owner's tabs. They choose the next screen themselves.
		if (groups.includes("root")) return undefined;
		const route = routeTo(path, params);
		const isAboveLanding = groups.includes("signIn") && firstRoute !== LANDING_ROUTE;
		return { routes: isAboveLanding ? [{ name: LANDING_ROUTE }, route] : [route] };
	}
	const isScreenInTab = innerPath[0] && stackHasRoute(firstRoute, innerPath[0]);
	const tab = isScreenInTab ? routeTo(path, params) : routeTo([firstRoute]);
	const tabs = { name: MAIN_TABS_ROUTE, state: { routes: [tab] } };
	if (isScreenInTab || !innerPath.length) return { routes: [tabs] };
	return { routes: [tabs, routeTo(innerPath, params)] };
}
