import { canOpen, type RouteName, SCHEDULE_TAB_ROUTE } from "@/navigation/routes";
import type { RuleName } from "@/providers/Authorization";
import {
	AI_CAPABLE_RECORD_ROUTES,
	AI_CAPABLE_SEARCH_VIEW_NAV_FILTERS,
	AI_CAPABLE_SUB_TAB_ROUTES,
	AI_CAPABLE_TAB_ROUTES,
	AI_CAPABLE_VIEW_ROUTES,
	AI_CAPABLE_WORK_LIST_OPTIONS,
	type FormName,
	NAVIGATION_ROUTE_PERMISSIONS,
	TOOL_NAMES,
	type ToolName,
} from "./catalogue";

export type Can = (right: RuleName) => boolean;

export interface Capabilities {
	availableTools: readonly ToolName[];
	availableFormTypes: readonly FormName[];
}

export interface NavigationRoutes {
	viewRoutes: readonly RouteName[];
	recordRoutes: readonly RouteName[];
	subTabRoutes: readonly string[];
	searchViewNavFilters: readonly string[];
	workListOptions: readonly { name: string; isAvailable: boolean }[];
}

const { viewRoutePermissions, recordRoutePermissions, workListPermissions } =
	NAVIGATION_ROUTE_PERMISSIONS;

/** Where this person's layout leads, and may lead. */
export function resolveNavigationRoutes(can: Can): NavigationRoutes {
	const allowed = (permissions: Partial<Record<RouteName, RuleName>>) => (route: RouteName) => {
		const right = permissions[route];
		return (!right || can(right)) && canOpen(route);
	};
	const views = [...Object.values(AI_CAPABLE_VIEW_ROUTES), ...Object.values(AI_CAPABLE_TAB_ROUTES)];
	const hasLists = canOpen(AI_CAPABLE_TAB_ROUTES.SEARCH);
	return {
		viewRoutes: views.filter(allowed(viewRoutePermissions)),
		recordRoutes: Object.values(AI_CAPABLE_RECORD_ROUTES).filter(allowed(recordRoutePermissions)),
		subTabRoutes: AI_CAPABLE_SUB_TAB_ROUTES,
		searchViewNavFilters: AI_CAPABLE_SEARCH_VIEW_NAV_FILTERS,
		workListOptions: AI_CAPABLE_WORK_LIST_OPTIONS.map((name) => ({
			name,
			isAvailable: hasLists && can(workListPermissions[name]),
		})),
	};
}

/** What the model may be offered for this person. */
export function resolveAvailableCapabilities(can: Can): Capabilities {
	const { viewRoutes, recordRoutes, workListOptions } = resolveNavigationRoutes(can);
	const tools: [ToolName, isAvailable: boolean][] = [
		[TOOL_NAMES.NAVIGATE_APP_TOOL_NAME, true],
		[
			TOOL_NAMES.NAVIGATE_TO_SCHEDULE_SUBVIEW_TOOL_NAME,
			can("viewScheduleTab") && canOpen(SCHEDULE_TAB_ROUTE),
		],
		[
			TOOL_NAMES.SET_TIMESHEET_VIEW_DATE_TOOL_NAME,
			viewRoutes.includes(AI_CAPABLE_TAB_ROUTES.TIMESHEET),
		],
		[TOOL_NAMES.CALL_CLIENT_TOOL_NAME, can("viewClientPhone")],
		[TOOL_NAMES.NAVIGATE_TO_VIEW_TOOL_NAME, viewRoutes.length > 0],
		[TOOL_NAMES.NAVIGATE_TO_RECORD_TOOL_NAME, recordRoutes.length > 0],
		[
			TOOL_NAMES.NAVIGATE_TO_SEARCH_TOOL_NAME,
			workListOptions.some(({ isAvailable }) => isAvailable),
		],
	];
	return {
		availableTools: tools.filter(([, isAvailable]) => isAvailable).map(([name]) => name),
		availableFormTypes: [],
	};
}
