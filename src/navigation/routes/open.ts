import {
	CommonActions,
	type NavigationState,
	type PartialState,
	StackActions,
} from "@react-navigation/native";
import { recordMessage } from "@/utils/logging";
import { holds, pathTo } from "./holders";
import * as names from "./names";
import { navigationRef } from "./navigationRef";
import type { RouteParams } from "./params";
import type { RouteName } from "./places";

type State = NavigationState | PartialState<NavigationState>;

/** What a route takes: nothing, unless its feature says so. */
export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
	? RouteParams[Name]
	: object | undefined;

export type Target<Name extends RouteName = RouteName> = { name: Name; params?: ParamsOf<Name> };

/** The states from the root down to the focused screen. */
function focusedPath(state: State | undefined): State[] {
	if (!state) return [];
	const route = state.routes[state.index ?? state.routes.length - 1];
	return [state, ...focusedPath(route?.state)];
}

/** One nested target: every level is a fresh object, or a second press on the same target would be ignored. */
function nested(path: RouteName[], params: object | undefined): object | undefined {
	const [next, ...rest] = path;
	if (!next) return params && { ...params };
	return { screen: next, params: nested(rest, params), initial: false, pop: true };
}

export function getActiveMainTabName(): string | undefined {
	const tabs = mainTabs();
	return tabs?.index === undefined ? undefined : tabs.routes[tabs.index]?.name;
}

function mainTabs(): State | undefined {
	const root = navigationRef.current?.getRootState() as State | undefined;
	return root?.routes.find((route) => route.name === names.MAIN_TABS_ROUTE)?.state;
}

/**
 * Opens any screen by its name, from anywhere. A navigator that is on screen and holds the route
 * shows it; else the active tab does, or the first tab that leads there, always with the tab's own
 * first screen underneath. A route that the current layout lacks is logged and nothing happens.
 */
export function open<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void {
	const container = navigationRef.current;
	const root = container?.getRootState() as NavigationState | undefined;
	if (!container || !root) return;

	if (name === names.MAIN_TABS_ROUTE) return showMainTabs(root, params);

	const holder = focusedPath(root)
		.reverse()
		.find((state) => state.routeNames?.includes(name));
	if (holder?.key) {
		container.dispatch({
			...CommonActions.navigate(name, params && { ...params }, { pop: true }),
			target: holder.key,
		});
		return;
	}

	const tabs = mainTabs();
	const tabNames = [getActiveMainTabName(), ...(tabs?.routeNames ?? [])].filter(
		(tab) => tab !== undefined,
	);
	const isTab = tabs?.routeNames?.includes(name);
	const path = isTab ? [name] : pathTo(name, tabNames);
	if (path.length > 0) {
		return showMainTabs(root, nested(path, params));
	}

	const beside = pathTo(name, root.routeNames);
	const [stack, ...rest] = beside;
	if (stack) {
		container.dispatch(CommonActions.navigate(stack, nested(rest, params), { pop: true }));
		return;
	}
	recordMessage(`No screen ${name} in this layout`);
}

/** From a wizard that stands alone the tabs take its place, so that Back doesn't lead into it again. */
function showMainTabs(root: NavigationState, params: object | undefined): void {
	const name = names.MAIN_TABS_ROUTE;
	const open = root.routes.some((route) => route.name === name);
	navigationRef.current?.dispatch(
		open
			? CommonActions.navigate(name, params, { pop: true })
			: CommonActions.reset({ index: 0, routes: [{ name, params }] }),
	);
}

/** Opens one more screen of a kind that is open already, where going back to that one would be wrong. */
export function push<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void {
	const holder = focusedPath(navigationRef.current?.getRootState() as State | undefined)
		.reverse()
		.find((state) => state.routeNames?.includes(name));
	if (holder?.key) {
		navigationRef.current?.dispatch({ ...StackActions.push(name, params), target: holder.key });
	} else {
		open(name, params);
	}
}

export const activeTabHolds = (name: RouteName): boolean => {
	const tab = getActiveMainTabName();
	return tab !== undefined && holds(tab, name);
};
