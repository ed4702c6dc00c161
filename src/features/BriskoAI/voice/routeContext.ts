import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";
import {
	ASSESSMENT_VIEW_LOADER_ROUTE,
	CLIENT_VIEW_ROUTE,
	FLAT_NAV_SCHEDULE_TAB_ROUTE,
	INVOICE_VIEW_ROUTE,
	JOB_VIEW_ROUTE,
	navigationRef,
	type ParamsOf,
	QUOTE_VIEW_ROUTE,
	REQUEST_VIEW_ROUTE,
	recordId,
	SCHEDULE_ROUTE,
	SCHEDULE_TAB_ROUTE,
	TASK_VIEW_ROUTE,
	VISIT_VIEW_ROUTE,
} from "@/navigation/routes";
import { useScheduleStoreSafe } from "@/providers/ScheduleStore";
import { pause } from "@/utils/pause";
import { isRecord } from "@/utils/typeGuards";
import type { RealtimeMessage } from "./events";

type State = NavigationState | PartialState<NavigationState>;
type Route = State["routes"][number];
type Details = Record<string, unknown>;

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

/** The id of the record that a route shows. For an assessment it is the request's. */
const getRecordId = (name: string, params: object | undefined): string | undefined =>
	name === ASSESSMENT_VIEW_LOADER_ROUTE
		? (params as ParamsOf<"AssessmentViewLoader">).requestId
		: recordId(name, params);

const scheduleRoutes: (string | undefined)[] = [
	SCHEDULE_ROUTE,
	SCHEDULE_TAB_ROUTE,
	FLAT_NAV_SCHEDULE_TAB_ROUTE,
];

/** The focused routes, from the outermost navigator to the open screen. */
const getFocusedPath = (state: State | undefined): Route[] => {
	const route = state?.routes[state.index ?? state.routes.length - 1];
	return route ? [route, ...getFocusedPath(route.state)] : [];
};

/** The visible screen: the innermost record, even if one of its tabs is focused, or else the innermost screen. */
function getOpenRoutes() {
	const path = getFocusedPath(navigationRef.current?.getRootState());
	const recordRoute = path.findLast(
		({ name, params }) => recordTypes[name] && getRecordId(name, params),
	);
	const openRoute = recordRoute ?? path.at(-1);
	return { openRoute, innerRoutes: path.slice(openRoute ? path.indexOf(openRoute) + 1 : 0), path };
}

function getCurrentRouteInfo() {
	const { openRoute, path } = getOpenRoutes();
	return {
		routeName: openRoute?.name,
		tabName: path.find(({ name }) => /Tab$/.test(name) && name !== openRoute?.name)?.name,
		routeParams: openRoute?.params,
	};
}

function extractIdAndTypeFromRouteParams(routeName = "", routeParams?: object) {
	const __typename = recordTypes[routeName];
	const objectId = __typename && getRecordId(routeName, routeParams);
	return objectId ? { objectId, __typename } : {};
}

const SCREEN_OPENING_TIMEOUT_MS = 1000;
const POLL_INTERVAL_MS = 50;

/** Waits for the screen to open. It doesn't while an unsaved form asks whether to leave it. */
export async function waitUntilVisible(isVisible: () => boolean): Promise<boolean> {
	for (
		let waitedMs = 0;
		waitedMs < SCREEN_OPENING_TIMEOUT_MS && !isVisible();
		waitedMs += POLL_INTERVAL_MS
	)
		await pause(POLL_INTERVAL_MS);
	return isVisible();
}

export const isScreenVisible = (routeName: string): boolean =>
	getOpenRoutes().path.some(({ name }) => name === routeName);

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

/** Calls `listener` whenever the screen changes. Returns the function that unsubscribes it. */
export const subscribeToScreenChange = (listener: () => void): (() => void) =>
	navigationRef.addListener("state", listener);

/**
 * The open record, as far as it is cached. It is read with its screen's own query, which leaves out what the
 * user may not see.
 */
function readObjectDetailsFromCache(
	routeName: string | undefined,
	routeParams: object | undefined,
	client: ApolloClient,
): Details {
	const { objectId, __typename } = extractIdAndTypeFromRouteParams(routeName, routeParams);
	if (!objectId) return {};
	const query = [...client.getObservableQueries()].find(
		({ queryName, variables }) =>
			queryName === __typename && Object.values(variables).includes(objectId),
	);
	if (!query) return {};
	const { result } = client.cache.diff<Details>({
		query: query.query,
		variables: query.variables,
		returnPartialData: true,
		optimistic: true,
	});
	return result ?? {};
}

function generateRootFieldIds(details: Details): Record<string, string> {
	const ids = Object.entries(details).flatMap(([field, value]) =>
		isRecord(value) && value.id ? [[`${field}EncodedId`, String(value.id)]] : [],
	);
	return Object.fromEntries(ids);
}

/** Takes the record's id from its route, where it is known before any data has loaded. */
function buildRecordIds(name: string | undefined, params: object | undefined, details: Details) {
	const { objectId, __typename } = extractIdAndTypeFromRouteParams(name, params);
	const recordIds = objectId && { [`${__typename.toLowerCase()}EncodedId`]: objectId };
	return { ...generateRootFieldIds(details), ...recordIds };
}

/** The ids of the record that the user means with "this one". */
export function getRootFieldIds(client: ApolloClient): Record<string, string> {
	const { routeName, routeParams } = getCurrentRouteInfo();
	const details = readObjectDetailsFromCache(routeName, routeParams, client);
	return buildRecordIds(routeName, routeParams, details);
}

/** On the schedule: the selected view and team members. */
function useRelevantAppStateForRoute(routeName: string | undefined) {
	const [state] = useScheduleStoreSafe();
	if (!scheduleRoutes.includes(routeName)) return {};
	const { selectedAssignedUsers = [], selectedView = null } = state ?? {};
	return {
		selectedAssignedUsers: selectedAssignedUsers.map(({ id, name }) => ({
			id,
			name: { full: name.full },
		})),
		selectedView,
	};
}

/** What the assistant knows of the open screen. The record is read when needed, since it may still be loading. */
export function useRouteDetails() {
	const client = useApolloClient();
	const { routeName, routeParams } = getCurrentRouteInfo();
	return {
		currentRouteName: routeName,
		/** On a record's screen: its id and its type, such as "Client". */
		openRecord: extractIdAndTypeFromRouteParams(routeName, routeParams),
		readObjectDetails: () => readObjectDetailsFromCache(routeName, routeParams, client),
		relevantAppState: useRelevantAppStateForRoute(routeName),
	};
}

/** How long a newly opened screen needs to settle. */
const SCREEN_SETTLING_MS = 3000;

/**
 * Refetches the open screen after a change on the service. For a record with tabs, both its own route and the
 * open tab are refreshed. Returns the names of the routes.
 */
export async function refreshCurrentView(): Promise<string[]> {
	if (getOpenRoutes().path.at(-1)?.name.includes("Tab")) await pause(SCREEN_SETTLING_MS);
	const { openRoute, innerRoutes } = getOpenRoutes();
	const refreshedRoutes = [...(openRoute ? [openRoute] : []), ...innerRoutes];
	for (const { key } of refreshedRoutes)
		navigationRef.current?.dispatch({
			...CommonActions.setParams({ _refresh: Date.now() }),
			source: key,
		});
	return refreshedRoutes.map(({ name }) => name);
}

interface CreatedRecord {
	/** Such as "Job". */
	type: string;
	encodedId: string;
	/** False while another form on the screen asks whether to leave it. */
	isOpen: boolean;
}

/** Tells the model which record a form has created, and whether it is on the screen. */
export const appendNavigationStateToConversationHistory = ({
	type,
	encodedId,
	isOpen,
}: CreatedRecord): RealtimeMessage => ({
	type: "conversation.item.create",
	item: {
		type: "message",
		role: "user",
		content: [
			{
				type: "input_text",
				text: `
          A ${type} with ID ${encodedId} has been created.
          ${isOpen ? "The user has been navigated to the record." : "The record has NOT been opened: the user is still on the screen from before."}
        `,
			},
		],
	},
});
