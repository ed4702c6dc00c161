import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import {
	FLAT_NAV_SCHEDULE_TAB_ROUTE,
	SCHEDULE_ROUTE,
	SCHEDULE_TAB_ROUTE,
} from "@/navigation/routes";
import { useScheduleStoreSafe } from "@/providers/ScheduleStore";
import { isRecord } from "@/utils/typeGuards";
import type { RealtimeMessage } from "./events";
import { extractIdAndTypeFromRouteParams, getCurrentRouteInfo } from "./openScreen";

type Details = Record<string, unknown>;

const scheduleRoutes: (string | undefined)[] = [
	SCHEDULE_ROUTE,
	SCHEDULE_TAB_ROUTE,
	FLAT_NAV_SCHEDULE_TAB_ROUTE,
];

/**
 * The open record, as far as it is cached. It is read with its screen's own query, which leaves out what the
 * user may not see.
 */
function readObjectDetailsFromCache(
	routeName: string | undefined,
	routeParams: object | undefined,
	apiClient: ApolloClient,
): Details {
	const { objectId, __typename } = extractIdAndTypeFromRouteParams(routeName, routeParams);
	if (!objectId) return {};
	const query = [...apiClient.getObservableQueries()].find(
		({ queryName, variables }) =>
			queryName === __typename && Object.values(variables).includes(objectId),
	);
	if (!query) return {};
	const { result } = apiClient.cache.diff<Details>({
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

/** The ids of the record that the user means with "this one". */
export function getRootFieldIds(apiClient: ApolloClient): Record<string, string> {
	const { routeName, routeParams } = getCurrentRouteInfo();
	const details = readObjectDetailsFromCache(routeName, routeParams, apiClient);
	const rootFieldIds = generateRootFieldIds(details);
	const { objectId, __typename } = extractIdAndTypeFromRouteParams(routeName, routeParams);
	if (!objectId) return rootFieldIds;
	// The route has the record's id before any data has loaded.
	return { ...rootFieldIds, [`${__typename.toLowerCase()}EncodedId`]: objectId };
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
	const apiClient = useApolloClient();
	const { routeName, routeParams } = getCurrentRouteInfo();
	const relevantAppState = useRelevantAppStateForRoute(routeName);
	return {
		currentRouteName: routeName,
		/** On a record's screen: its id and its type, such as "Client". */
		openRecord: extractIdAndTypeFromRouteParams(routeName, routeParams),
		readObjectDetails: () => readObjectDetailsFromCache(routeName, routeParams, apiClient),
		relevantAppState,
	};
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
