/*
 * Gives the model three tools, which open a main screen, a single record, or the search with
 * filters. Their definitions are built from what this user may open, and each handler checks the
 * model's values against the current routes again. A handler then starts the navigation and leaves
 * it to `reportNavigation` to answer, with a check of whether the target is visible.
 */
import { SEARCH_ROUTE, SEARCH_TAB_ROUTE, TIMESHEET_ROUTE } from "@/navigation/routes";
import { useBriskoAIVoice } from "../BriskoAIVoiceContext";
import { isRecordVisible, isScreenVisible } from "../openScreen";
import type { NavigationRoutes } from "./capabilities";
import { AI_CAPABLE_VIEW_ROUTES, TOOL_NAMES, WORK_LIST_STATUSES } from "./catalogue";
import { findSearchError } from "./findSearchError";
import { navigateToRecord, navigateToTimesheetRoute } from "./navigateToRecord";
import type { ToolDefinition } from "./ToolManager";
import { buildToolError, reportNavigation, toNonEmptyText, useTool } from "./useTool";

/**
 * The enum holds only the screens this user has. The others are named in the description, so the
 * model can say that they are missing instead of trying them. `filter(Boolean)` removes the empty
 * line when there are none.
 */
const navigateToViewDefinition = (
	viewRoutes: readonly string[],
	unavailableViews: readonly string[],
): ToolDefinition => ({
	name: TOOL_NAMES.NAVIGATE_TO_VIEW_TOOL_NAME,
	description: [
		"Open one of the app's main screens.",
		unavailableViews.length
			? `This user doesn't have these screens: ${unavailableViews.join(", ")}.`
			: "",
		`For the schedule use ${TOOL_NAMES.NAVIGATE_TO_SCHEDULE_SUBVIEW_TOOL_NAME}, for a record ${TOOL_NAMES.NAVIGATE_TO_RECORD_TOOL_NAME}.`,
	]
		.filter(Boolean)
		.join("\n"),
	parameters: {
		type: "object",
		properties: { view: { type: "string", enum: viewRoutes, description: "The screen to open" } },
		required: ["view"],
	},
});

/**
 * The enums come from the user's routes, so the model is offered only record types and tabs that
 * are in them.
 */
const navigateToRecordDefinition = ({
	recordRoutes,
	subTabRoutes,
}: NavigationRoutes): ToolDefinition => ({
	name: TOOL_NAMES.NAVIGATE_TO_RECORD_TOOL_NAME,
	description:
		"Open a client, quote, job, invoice, request, visit or task. The id must be one that a tool has given: never make one up. For an assessment, open its request.",
	parameters: {
		type: "object",
		properties: {
			recordId: { type: "string", description: "The record's encoded ID" },
			recordType: { type: "string", enum: recordRoutes, description: "The record's screen" },
			subTabView: {
				type: "string",
				enum: subTabRoutes,
				description: "The tab to open the screen on, if the user asks for one",
			},
		},
		required: ["recordId", "recordType"],
	},
});

/**
 * Offers the statuses of all available lists in one enum, where the `Set` removes those that
 * several lists share. The schema can't say which status belongs to which list, so the handler has
 * `findSearchError` check the pair.
 */
function navigateToSearchDefinition({ workListOptions }: NavigationRoutes): ToolDefinition {
	const lists = workListOptions.filter(({ isAvailable }) => isAvailable).map(({ name }) => name);
	return {
		name: TOOL_NAMES.NAVIGATE_TO_SEARCH_TOOL_NAME,
		description:
			"Open the search: a list of clients, requests, quotes, jobs or invoices, narrowed by a status or by words. Everything is optional.",
		parameters: {
			type: "object",
			properties: {
				activeList: { type: "string", enum: lists, description: "The list to show" },
				statusFilter: {
					type: "string",
					enum: [...new Set(lists.flatMap((list) => WORK_LIST_STATUSES[list]))],
					description: "Only with a list: a status that its records have",
				},
				searchTerm: { type: "string", description: "Words to search for, such as a client's name" },
			},
		},
	};
}

/** Tools that open screens, records and lists. */
export function useNavigationTools(): void {
	const { toolManager } = useBriskoAIVoice();
	// Navigator and routes come from the tool manager. The routes read here shape the definitions,
	// while the handlers read them again.
	const navigator = toolManager.getNavigation();
	const routes = toolManager.getNavigationRoutes();
	const views: readonly string[] = routes.viewRoutes;
	// What remains of the app's screens after taking away those the user has.
	const unavailableViews = Object.values(AI_CAPABLE_VIEW_ROUTES).filter(
		(name) => !views.includes(name),
	);

	useTool(navigateToViewDefinition(views, unavailableViews), ({ view }) => {
		// Read at the time of the call, since the routes may have changed since the render. `find`
		// also turns the model's unknown value into a typed route.
		const route = toolManager.getNavigationRoutes().viewRoutes.find((name) => name === view);
		if (!route) return buildToolError(`Unknown view: ${view}`);
		// The timesheet has its own way of opening; the other screens are opened by their name.
		const wasOpened =
			route === TIMESHEET_ROUTE ? navigateToTimesheetRoute(navigator) : navigator.open(route);
		// Visibility is passed as a function, so it can be checked after this line, once the
		// screen has had time to appear.
		return reportNavigation(wasOpened, () => isScreenVisible(route));
	});

	useTool(navigateToRecordDefinition(routes), ({ recordId, recordType, subTabView }) => {
		const { recordRoutes } = toolManager.getNavigationRoutes();
		const route = recordRoutes.find((name) => name === recordType);
		// The type is checked before the ID, so with both wrong the model hears about the type
		// first.
		if (!route) return buildToolError(`Unknown record type: ${recordType}`);
		const id = toNonEmptyText(recordId);
		if (!id) return buildToolError("Missing the ID of the record");
		// The tab is optional: without a usable text, the record opens without a chosen tab.
		const target = { recordType: route, recordId: id, subTabView: toNonEmptyText(subTabView) };
		return reportNavigation(navigateToRecord({ navigator, ...target }), () => isRecordVisible(id));
	});

	useTool(navigateToSearchDefinition(routes), (toolArguments) => {
		const activeList = toNonEmptyText(toolArguments.activeList);
		const statusFilter = toNonEmptyText(toolArguments.statusFilter);
		// Checked before anything opens, so a status that doesn't fit its list leaves the user on
		// the current screen.
		const searchError = findSearchError(
			toolManager.getNavigationRoutes(),
			activeList,
			statusFilter,
		);
		if (searchError) return buildToolError(searchError);
		// Without a list, everything is searched, and earlier filters are cleared.
		const params = {
			activeList: activeList ?? "DEFAULT",
			statusFilter,
			searchTerm: toNonEmptyText(toolArguments.searchTerm),
		};
		// The search screen is nested in its tab, so the parameters are addressed to the inner
		// screen. The visibility check asks for the inner one as well.
		return reportNavigation(
			navigator.open(SEARCH_TAB_ROUTE, { screen: SEARCH_ROUTE, params }),
			() => isScreenVisible(SEARCH_ROUTE),
		);
	});
}
