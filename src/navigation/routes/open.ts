import {
	CommonActions,
	type NavigationState,
	type PartialState,
	StackActions,
} from "@react-navigation/native";
import { recordMessage } from "@/utils/logging";
import { holds, isStack, pathTo } from "./holders";
import { currentLayout, tabRoutes } from "./layout";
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

/** `HomeTab` with `{ screen: "Home", params }` is the way HomeTab, Home, and Home's own parameters. */
function unfold(name: string, params: object | undefined): [way: RouteName[], params?: object] {
	const { screen, params: inner } = (params ?? {}) as { screen?: string; params?: object };
	if (!(name === names.MAIN_TABS_ROUTE || isStack(name)) || !screen)
		return [[name as RouteName], params];
	const [way, own] = unfold(screen, inner);
	return [[name as RouteName, ...way], own];
}

/** Stacks that lie above the tabs for one errand: Back from the screen they open on leaves them. */
const errands: string[] = [
	names.BRISKO_PAYMENTS_SET_UP_STACK_ROUTE,
	names.POS_PAYMENTS_SET_UP_STACK_ROUTE,
	names.SMS_CONVERSATION_STACK_ROUTE,
	names.INVOICE_STACK_ROUTE,
];

/**
 * The parameters that lead from `holder` to the end of `way`. Each level is a new object, or a second
 * press on the same target would be ignored; each goes back to a screen that is open already, and
 * keeps the first screen of its stack underneath.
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
	// Going back to a screen without saying more leaves it what it was opened with.
	return CommonActions.navigate(name, own, { pop: true, merge: !own });
}

/** Where the layout has another place for a screen than the one asked for. */
const inThisLayout = (name: RouteName): RouteName =>
	name === names.SCHEDULE_TAB_ROUTE && currentLayout() === "flattened"
		? names.FLAT_NAV_SCHEDULE_TAB_ROUTE
		: name;

/** The way from the root stack to `name`, beginning with what lies uppermost now. */
function wayFromRoot(root: NavigationState, name: RouteName): RouteName[] {
	const tabs = tabRoutes(currentLayout());
	if (tabs.includes(name)) return [names.MAIN_TABS_ROUTE, name];
	// Under a form may lie a stack of its own, such as the schedule, in place of the tabs.
	const uppermost = root.routes
		.map((route) => route.name)
		.findLast((open) => open === names.MAIN_TABS_ROUTE || holds(open, name));
	if (uppermost && uppermost !== names.MAIN_TABS_ROUTE) return [uppermost as RouteName, name];

	const active = getActiveMainTabName();
	const inTabs = pathTo(name, active ? [active, ...tabs] : tabs);
	return inTabs.length ? [names.MAIN_TABS_ROUTE, ...inTabs] : pathTo(name, root.routeNames);
}

/**
 * Opens any screen by its name, from anywhere. A navigator that is on screen and holds the route
 * shows it; else the active tab does, or the first tab that leads there, always with the tab's own
 * first screen underneath. A route that the current layout lacks is logged and nothing happens.
 * The answer says whether there was a way.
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
		// This layout lacks the tab, but may show its screen elsewhere.
		way = rest;
	}
	recordMessage(`No screen ${name} in this layout`);
	return false;
}

/** Whether `open` would find a way to that very screen. */
export function canOpen(name: RouteName, params?: object): boolean {
	const root = navigationRef.current?.getRootState() as NavigationState | undefined;
	if (!root) return false;
	const [way] = unfold(name, params);
	const wanted = inThisLayout(way.at(-1) ?? name);
	const [first] = wayFromRoot(root, wanted);
	return [wanted, first].some((route) => route && root.routeNames.includes(route));
}

/**
 * Behind a tab that has been opened before its own stack is told: one that is only given the parameters of the
 * tab goes back without asking the form that it leaves.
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
		// From a wizard that stands alone the tabs take its place, so that Back doesn't lead into it again.
		isFirstTime
			? CommonActions.reset({
					index: 0,
					routes: [{ name: first, params: nested(first, rest, params) }],
				})
			: to(way, params),
	);
}

/** A screen needs that long to cover the button that opened it. */
const OPENING = 500;
let lastPush = { name: "", at: -OPENING };

/**
 * Opens one more screen of a kind that is open already, where going back to that one would be wrong. Two
 * quick presses open one.
 */
export function push<Name extends RouteName>(name: Name, params?: ParamsOf<Name>): void {
	const at = performance.now();
	if (lastPush.name === name && at - lastPush.at < OPENING) return;
	lastPush = { name, at };
	const holder = focusedNavigators(navigationRef.current?.getRootState()).find(({ routeNames }) =>
		routeNames?.includes(name),
	);
	if (holder?.key) {
		navigationRef.current?.dispatch({ ...StackActions.push(name, params), target: holder.key });
	} else {
		open(name, params);
	}
}
