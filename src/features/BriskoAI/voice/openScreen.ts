import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";
import {
	ASSESSMENT_VIEW_LOADER_ROUTE,
	CLIENT_VIEW_ROUTE,
	INVOICE_VIEW_ROUTE,
	JOB_VIEW_ROUTE,
	navigationRef,
	type ParamsOf,
	QUOTE_VIEW_ROUTE,
	REQUEST_VIEW_ROUTE,
	recordId,
	TASK_VIEW_ROUTE,
	VISIT_VIEW_ROUTE,
} from "@/navigation/routes";
import { pause } from "@/utils/pause";

type State = NavigationState | PartialState<NavigationState>;
type Route = State["routes"][number];

/** The record type for each route. It is also the name of the query for the record's screen. */
const recordTypes: Record<string, string | undefined> = {
	[CLIENT_VIEW_ROUTE]: "Client",
	[JOB_VIEW_ROUTE]: "Job",
	[VISIT_VIEW_ROUTE]: "Visit",
	[TASK_VIEW_ROUTE]: "Task",
	[REQUEST_VIEW_ROUTE]: "Request",
	[ASSESSMENT_VIEW_LOADER_ROUTE]: "Request",
	[INVOICE_VIEW_ROUTE]: "Invoice",
	[QUOTE_VIEW_ROUTE]: "Quote",
};

/** How long a screen may take to open. */
const SCREEN_OPENING_TIMEOUT_MS = 1000;
const POLL_INTERVAL_MS = 50;
/** How long a newly opened tab needs until it can be refetched. */
const TAB_OPENING_MS = 3000;

/** The id of the record that a route shows. For an assessment it is the request's. */
const getRecordId = (name: string, params: object | undefined): string | undefined =>
	name === ASSESSMENT_VIEW_LOADER_ROUTE
		? (params as ParamsOf<"AssessmentViewLoader">).requestId
		: recordId(name, params);

/** The focused routes, from the outermost navigator to the open screen. */
function getFocusedPath(state: State | undefined): Route[] {
	if (!state) return [];
	const route = state.routes[state.index ?? state.routes.length - 1];
	return route ? [route, ...getFocusedPath(route.state)] : [];
}

/** The visible screen: the innermost record, even if one of its tabs is focused, or else the innermost screen. */
function getOpenRoutes() {
	const path = getFocusedPath(navigationRef.current?.getRootState());
	const recordRoute = path.findLast(
		({ name, params }) => recordTypes[name] && getRecordId(name, params),
	);
	const openRoute = recordRoute ?? path.at(-1);
	const innerRoutes = openRoute ? path.slice(path.indexOf(openRoute) + 1) : [];
	return { openRoute, innerRoutes, path };
}

export function getCurrentRouteInfo() {
	const { openRoute, path } = getOpenRoutes();
	return {
		routeName: openRoute?.name,
		tabName: path.find(({ name }) => /Tab$/.test(name) && name !== openRoute?.name)?.name,
		routeParams: openRoute?.params,
	};
}

/** The id and the type of the record that a route shows, if it shows one. */
export function extractIdAndTypeFromRouteParams(routeName = "", routeParams?: object) {
	const __typename = recordTypes[routeName];
	const objectId = __typename && getRecordId(routeName, routeParams);
	return objectId ? { objectId, __typename } : {};
}

export interface OpenRecord {
	id: string;
	/** Such as "Client". */
	type: string;
}

/** The record on the screen, if any. */
export function getOpenRecord(): OpenRecord | undefined {
	const { routeName, routeParams } = getCurrentRouteInfo();
	const { objectId, __typename } = extractIdAndTypeFromRouteParams(routeName, routeParams);
	return objectId ? { id: objectId, type: __typename } : undefined;
}

export const isRecordVisible = (id: string): boolean => getOpenRecord()?.id === id;

export const isScreenVisible = (routeName: string): boolean =>
	getOpenRoutes().path.some(({ name }) => name === routeName);

/** Waits for the screen to open. It doesn't while an unsaved form asks whether to leave it. */
export async function waitUntilVisible(isVisible: () => boolean): Promise<boolean> {
	let waitedMs = 0;
	while (waitedMs < SCREEN_OPENING_TIMEOUT_MS && !isVisible()) {
		await pause(POLL_INTERVAL_MS);
		waitedMs += POLL_INTERVAL_MS;
	}
	return isVisible();
}

/** Calls `listener` whenever the screen changes. Returns the function that unsubscribes it. */
export const subscribeToScreenChange = (listener: () => void): (() => void) =>
	navigationRef.addListener("state", listener);

/**
 * Refetches the open screen after a change on the service. For a record with tabs, both its own route and the
 * open tab are refreshed. Returns the names of the routes.
 */
export async function refreshCurrentView(): Promise<string[]> {
	const innermostRoute = getOpenRoutes().path.at(-1);
	if (innermostRoute?.name.includes("Tab")) await pause(TAB_OPENING_MS);
	const { openRoute, innerRoutes } = getOpenRoutes();
	const refreshedRoutes = openRoute ? [openRoute, ...innerRoutes] : [];
	for (const { key } of refreshedRoutes)
		navigationRef.current?.dispatch({
			...CommonActions.setParams({ _refresh: Date.now() }),
			source: key,
		});
	return refreshedRoutes.map(({ name }) => name);
}
