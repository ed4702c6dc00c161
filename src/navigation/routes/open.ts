import {
	CommonActions,
	type NavigationState,
	type PartialState,
	StackActions,
} from "@react-navigation/native";
import { recordMessage } from "@/utils/logging";
import { currentLayout, tabRoutes } from "./layout";
import * as names from "./names";
import { navigationRef } from "./navigationRef";
import type { RouteParams } from "./params";
import type { RouteName } from "./screenGroups";
import { isStack, pathToRoute, stackHasRoute } from "./stackRoutes";

type State = NavigationState | PartialState<NavigationState>;

/** A route's parameters: none, unless its feature declares them. */
export type ParamsOf<Name extends RouteName> = Name extends keyof RouteParams
	? RouteParams[Name]
	: object | undefined;

export type Target<Name extends RouteName = RouteName> = { name: Name; params?: ParamsOf<Name> };

const focused = (state: State) => state.routes[state.index ?? state.routes.length - 1];

/** The navigators from the focused screen up to the root. */
function focusedNavigators(state: State | undefined): State[] {
	return state ? [...focusedNavigators(focused(state)?.state), state] : [];
}

const mainTabs = (root: State | undefined): State | undefined =>
	root?.routes.find((route) => route.name === names.MAIN_TABS_ROUTE)?.state;

export function getActiveMainTabName(): string | undefined {
	const tabs = mainTabs(navigationRef.current?.getRootState());
	return tabs?.index === undefined ? undefined : tabs.routes[tabs.index]?.name;
}

/** Splits `HomeTab` with `{ screen: "Home", params }` into the path HomeTab, Home and the parameters of Home. */
function unfold(name: string, params: object | undefined): [way: RouteName[], params?: object] {
	const { screen, params: inner } = (params ?? {}) as { screen?: string; params?: object };
	if (!(name === names.MAIN_TABS_ROUTE || isStack(name)) || !screen)
		return [[name as RouteName], params];
	const [way, own] = unfold(screen, inner);
	return [[name as RouteName, ...way], own];
}

/** Stacks for one task above the tabs. Back from their first screen closes them. */
const errands: string[] = [
	names.BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
	names.POS_PAYMENTS_SET_UP_STACK_ROUTE,
	names.SMS_CONVERSATION_STACK_ROUTE,
	names.INVOICE_STACK_ROUTE,
];

/**
 * The nested parameters that lead from `holder` to the end of `way`. Each level is a new object, since React Navigation
 * ignores identical parameters. Each level also goes back to a screen that is already open, e.g. from a picker to its
 * form, and keeps its stack's first screen at the bottom. Records always open above (`openRecordsAbove`).
 */
function nested(holder: string, way: RouteName[], params: object | undefined): object | undefined {
	const [next, ...rest] = way;
	if (!next) return params && { ...params };
	const inner = nested(next, rest, params);
	const initial = errands.includes(holder);
	return { screen: next, params: inner, initial, pop: true, merge: !inner };
}

function to(way: RouteName[], params: object | undefined) {
	const [name, ...rest] = way as [RouteName, ...RouteName[]];
	const own = nested(name, rest, params);
	// Without new parameters, an open screen keeps its old ones.
	return CommonActions.navigate(name, own, { pop: true, merge: !own });
}

/** Replaces a screen by the one that this layout has instead. */
const inThisLayout = (name: RouteName): RouteName =>
	name === names.SCHEDULE_TAB_ROUTE && currentLayout() === "flattened"
		? names.FLAT_NAV_SCHEDULE_TAB_ROUTE
		: name;

/** The path from the root stack to `name`, beginning with the topmost navigator that contains it. */
function wayFromRoot(root: NavigationState, name: RouteName): RouteName[] {
	const tabs = tabRoutes(currentLayout());
	if (tabs.includes(name)) return [names.MAIN_TABS_ROUTE, name];
	// Below a form there may be a stack such as the schedule instead of the tabs.
	const uppermost = root.routes
		.map((route) => route.name)
		.findLast((open) => open === names.MAIN_TABS_ROUTE || stackHasRoute(open, name));
	if (uppermost && uppermost !== names.MAIN_TABS_ROUTE) return [uppermost as RouteName, name];

	const active = getActiveMainTabName();
	const inTabs = pathToRoute(name, active ? [active, ...tabs] : tabs);
	return inTabs.length ? [names.MAIN_TABS_ROUTE, ...inTabs] : pathToRoute(name, root.routeNames);
}

/**
 * Opens any screen by name, from anywhere. A visible navigator that contains the route shows it. Otherwise the active
 * tab opens it, or else the first tab that leads there, with the tab's first screen at the bottom. If the current
 * layout lacks the route, this is logged. Returns whether the screen was found.
 */
export function open<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): boolean {
	const container = navigationRef.current;
	const root = container?.getRootState() as NavigationState | undefined;
	if (!container || !root) return false;

	let [way, own] = unfold(name, params);
	if (way.length > 1 && way[0] === names.MAIN_TABS_ROUTE) way = way.slice(1);
	while (way[0]) {
		const first = inThisLayout(way[0]);
		const rest = way.slice(1);
		const holder = focusedNavigators(root).find(({ routeNames }) => routeNames?.includes(first));
		if (holder?.key && first !== names.MAIN_TABS_ROUTE) {
			openWithin(holder, [first, ...rest], own);
			return true;
		}
		const fromRoot: RouteName[] =
			first === names.MAIN_TABS_ROUTE ? [first] : wayFromRoot(root, first);
		if (fromRoot[0] && root.routeNames.includes(fromRoot[0])) {
			openFromRoot(root, [...fromRoot, ...rest], own);
			return true;
		}
		// This layout lacks the tab, but may have the screen elsewhere.
		way = rest;
	}
	recordMessage(`No screen ${name} in this layout`);
	return false;
}

/** Whether `open` would find exactly this screen. */
export function canOpen(name: RouteName, params?: object): boolean {
	const root = navigationRef.current?.getRootState() as NavigationState | undefined;
	if (!root) return false;
	const [way] = unfold(name, params);
	const wanted = inThisLayout(way.at(-1) ?? name);
	const [first] = wayFromRoot(root, wanted);
	return [wanted, first].some((route) => route && root.routeNames.includes(route));
}

/**
 * Sends separate actions to a tab and its existing stack. With a single one for the tab, the stack would go back
 * without asking the form that is being left.
 */
function openWithin(holder: State, way: RouteName[], params: object | undefined): void {
	const [tab, ...rest] = way as [RouteName, ...RouteName[]];
	const stack =
		holder.type === "tab" && rest.length
			? holder.routes.find(({ name }) => name === tab)?.state
			: undefined;
	const tell = (target: string | undefined, ...action: Parameters<typeof to>) =>
		navigationRef.current?.dispatch({ ...to(...action), target });
	if (!stack?.key) return tell(holder.key, way, params);
	tell(holder.key, [tab], undefined);
	tell(stack.key, rest, params);
}

function openFromRoot(root: NavigationState, way: RouteName[], params: object | undefined): void {
	const [first, ...rest] = way as [RouteName, ...RouteName[]];
	const front = focused(root);
	if (first === names.MAIN_TABS_ROUTE && front?.name === first && front.state && rest.length)
		return openWithin(front.state, rest, params);
	const isFirstTime =
		first === names.MAIN_TABS_ROUTE && !root.routes.some(({ name }) => name === first);
	navigationRef.current?.dispatch(
		// The tabs replace a setup wizard that is the only screen, so that Back doesn't return to it.
		isFirstTime
			? CommonActions.reset({
					index: 0,
					routes: [{ name: first, params: nested(first, rest, params) }],
				})
			: to(way, params),
	);
}

/** Opens another screen of the same type instead of going back to the open one. */
export function push<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void {
	const holder = focusedNavigators(navigationRef.current?.getRootState()).find(({ routeNames }) =>
		routeNames?.includes(name),
	);
	if (!holder?.key) open(name, params);
	// It is already in front if a button was pressed again before the new screen covered it.
	else if (focused(holder)?.name !== name)
		navigationRef.current?.dispatch({ ...StackActions.push(name, params), target: holder.key });
}
