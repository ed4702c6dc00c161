import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { CommonActions, type NavigationState, type PartialState } from "@react-navigation/native";
import {
	CLIENT_VIEW_ROUTE,
	FLAT_NAV_SCHEDULE_TAB_ROUTE,
	INVOICE_VIEW_ROUTE,
	JOB_VIEW_ROUTE,
	navigationRef,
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

/** By route: the record's kind, which is also the name of the query that its screen is drawn from. */
const recordTypes: Record<string, string | undefined> = {
	[CLIENT_VIEW_ROUTE]: "Client",
	[JOB_VIEW_ROUTE]: "Job",
	[VISIT_VIEW_ROUTE]: "Visit",
	[TASK_VIEW_ROUTE]: "Task",
	[REQUEST_VIEW_ROUTE]: "Request",
	[INVOICE_VIEW_ROUTE]: "Invoice",
	[QUOTE_VIEW_ROUTE]: "Quote",
};

const scheduleRoutes: (string | undefined)[] = [
	SCHEDULE_ROUTE,
	SCHEDULE_TAB_ROUTE,
	FLAT_NAV_SCHEDULE_TAB_ROUTE,
];

/** The open screen, after the navigators around it. */
const focusedPath = (state: State | undefined): Route[] => {
	const route = state?.routes[state.index ?? state.routes.length - 1];
	return route ? [route, ...focusedPath(route.state)] : [];
};

/** What is in sight: the innermost record, which has tabs of its own, or else the innermost screen. */
function openRoutes() {
	const path = focusedPath(navigationRef.current?.getRootState());
	const record = path.findLast(({ name, params }) => recordTypes[name] && recordId(name, params));
	const screen = record ?? path.at(-1);
	return { screen, inner: path.slice(screen ? path.indexOf(screen) + 1 : 0), path };
}

function getCurrentRouteInfo() {
	const { screen, path } = openRoutes();
	return {
		routeName: screen?.name,
		tabName: path.find(({ name }) => /Tab$/.test(name) && name !== screen?.name)?.name,
		routeParams: screen?.params,
	};
}

function extractIdAndTypeFromRouteParams(routeName = "", routeParams?: object) {
	const __typename = recordTypes[routeName];
	const objectId = __typename && recordId(routeName, routeParams);
	return objectId ? { objectId, __typename } : {};
}

const OPENING = 1000;
const LOOK = 50;

/** Waits until it is so. It never is while an open form asks whether it may be left. */
export async function comesInSight(isInSight: () => boolean): Promise<boolean> {
	for (let waited = 0; waited < OPENING && !isInSight(); waited += LOOK) await pause(LOOK);
	return isInSight();
}

export const isScreenInSight = (routeName: string): boolean =>
	openRoutes().path.some(({ name }) => name === routeName);

export interface OpenRecord {
	id: string;
	/** Such as "Client". */
	type: string;
}

/** The record in sight, if any is. */
export function getOpenRecord(): OpenRecord | undefined {
	const { routeName, routeParams } = getCurrentRouteInfo();
	const { objectId, __typename } = extractIdAndTypeFromRouteParams(routeName, routeParams);
	return objectId ? { id: objectId, type: __typename } : undefined;
}

export const isRecordInSight = (id: string): boolean => getOpenRecord()?.id === id;

/** Hears of each other screen, until the function that this answers is called. */
export const onOtherScreen = (listener: () => void): (() => void) =>
	navigationRef.addListener("state", listener);

/**
 * The open record as far as the phone holds it. Its screen's own query is asked, which leaves out what this
 * person may not see.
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

/** The record's id comes from its route: it is known before anything else is. */
function namedIds(name: string | undefined, params: object | undefined, details: Details) {
	const { objectId, __typename } = extractIdAndTypeFromRouteParams(name, params);
	const own = objectId && { [`${__typename.toLowerCase()}EncodedId`]: objectId };
	return { ...generateRootFieldIds(details), ...own };
}

/** Which record the person means with "this one". */
export function getRootFieldIds(client: ApolloClient): Record<string, string> {
	const { routeName, routeParams } = getCurrentRouteInfo();
	const details = readObjectDetailsFromCache(routeName, routeParams, client);
	return namedIds(routeName, routeParams, details);
}

/** On the schedule, whose it is and which view. */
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

/** What the assistant knows of the open screen. The record is read when it is asked for: it may still be on its way. */
export function useRouteDetails() {
	const client = useApolloClient();
	const { routeName, routeParams } = getCurrentRouteInfo();
	return {
		currentRouteName: routeName,
		/** On a record's screen, its id and its kind, such as "Client". */
		openRecord: extractIdAndTypeFromRouteParams(routeName, routeParams),
		readObjectDetails: () => readObjectDetailsFromCache(routeName, routeParams, client),
		relevantAppState: useRelevantAppStateForRoute(routeName),
	};
}

/** A screen that was just opened settles for so long. */
const SETTLING = 3000;

/**
 * Fetches the open screen anew, after something behind it has changed. Of a record with tabs, both its own
 * route and the open tab are told. Answers the names of the routes.
 */
export async function refreshCurrentView(): Promise<string[]> {
	if (openRoutes().path.at(-1)?.name.includes("Tab")) await pause(SETTLING);
	const { screen, inner } = openRoutes();
	const concerned = [...(screen ? [screen] : []), ...inner];
	for (const { key } of concerned)
		navigationRef.current?.dispatch({
			...CommonActions.setParams({ _refresh: Date.now() }),
			source: key,
		});
	return concerned.map(({ name }) => name);
}

interface CreatedRecord {
	/** Such as "Job". */
	type: string;
	encodedId: string;
	/** Another form on the screen may ask first whether it may be left. */
	isOpen: boolean;
}

/** Tells the model what a form has made, and whether it is on the screen now. */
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
