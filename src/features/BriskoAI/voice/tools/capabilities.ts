/*
 * Works out what the voice model may do from the user's rights and the screens in the app's
 * layout. resolveNavigationRoutes filters the catalogue's routes and marks its work lists;
 * resolveAvailableCapabilities builds on that result, adds the form types and decides on each
 * tool. Neither keeps state: rights are asked for through the given function during the call, so a
 * result has to be computed anew once rights change.
 */
import { mayOpen } from "@/hooks/useScreenRights";
import { canOpen, type RouteName, SCHEDULE_TAB_ROUTE } from "@/navigation/routes";
import type { RuleName } from "@/providers/Authorization";
import { resolveFormTypes } from "../forms/formTypes";
import {
	AI_CAPABLE_RECORD_ROUTES,
	AI_CAPABLE_SUB_TAB_ROUTES,
	AI_CAPABLE_TAB_ROUTES,
	AI_CAPABLE_VIEW_ROUTES,
	AI_CAPABLE_WORK_LIST_OPTIONS,
	type FormName,
	TOOL_NAMES,
	type ToolName,
	WORK_LIST_PERMISSIONS,
	type WorkList,
} from "./catalogue";

export type Can = (right: RuleName) => boolean;

export interface Capabilities {
	availableTools: readonly ToolName[];
	availableFormTypes: readonly FormName[];
}

export interface NavigationRoutes {
	viewRoutes: readonly RouteName[];
	recordRoutes: readonly RouteName[];
	/**
	 * Not filtered by rights, unlike the two route lists above.
	 */
	subTabRoutes: readonly string[];
	/**
	 * A list that the user may not see stays in here with isAvailable false, so that
	 * findSearchError can tell a forbidden list from an unknown one.
	 */
	workListOptions: readonly { name: WorkList; isAvailable: boolean }[];
}

/** The screens that exist in the user's layout and that the user may open. */
export function resolveNavigationRoutes(can: Can): NavigationRoutes {
	const isAllowed = (route: RouteName) => mayOpen(route, can) && canOpen(route);
	const views = [...Object.values(AI_CAPABLE_VIEW_ROUTES), ...Object.values(AI_CAPABLE_TAB_ROUTES)];
	// Without the search screen in the layout, no list is available, whatever rights the user has.
	const hasLists = canOpen(AI_CAPABLE_TAB_ROUTES.SEARCH);
	return {
		viewRoutes: views.filter(isAllowed),
		recordRoutes: Object.values(AI_CAPABLE_RECORD_ROUTES).filter(isAllowed),
		subTabRoutes: AI_CAPABLE_SUB_TAB_ROUTES,
		workListOptions: AI_CAPABLE_WORK_LIST_OPTIONS.map((name) => ({
			name,
			isAvailable: hasLists && can(WORK_LIST_PERMISSIONS[name]),
		})),
	};
}

/** The tools that the model may be offered for this user. */
export function resolveAvailableCapabilities(can: Can): Capabilities {
	const { viewRoutes, recordRoutes, workListOptions } = resolveNavigationRoutes(can);
	const availableFormTypes = resolveFormTypes(can);
	// With no form type left, the five tools that depend on this drop out together.
	const hasForms = availableFormTypes.length > 0;
	// The Record type demands an entry for each tool name, so a tool added to the catalogue
	// doesn't compile until its condition is given here.
	const tools: Record<ToolName, boolean> = {
		SCREEN_READER: true,
		DELEGATE: true,
		CONFIRM_DELEGATE: true,
		NAVIGATE_APP: true,
		NAVIGATE_TO_SCHEDULE_SUBVIEW: mayOpen(SCHEDULE_TAB_ROUTE, can) && canOpen(SCHEDULE_TAB_ROUTE),
		SET_TIMESHEET_VIEW_DATE: viewRoutes.includes(AI_CAPABLE_TAB_ROUTES.TIMESHEET),
		CALL_CLIENT: can("viewClientPhone"),
		DISPUTE: true,
		END_CONVERSATION: true,
		NAVIGATE_TO_VIEW: viewRoutes.length > 0,
		NAVIGATE_TO_RECORD: recordRoutes.length > 0,
		NAVIGATE_TO_SEARCH: workListOptions.some(({ isAvailable }) => isAvailable),
		GET_BUSINESS_ADVICE: true,
		GET_PRODUCT_USAGE: true,
		CLEAR_FORM_FIELD: hasForms,
		CREATE_FORM_FOR_WORK_OBJECT: hasForms,
		DISPOSE_FORM_FOR_WORK_OBJECT: hasForms,
		FETCH_CLIENTS_BY_NAME: can("viewClients"),
		FILL_FORM_FIELD: hasForms,
		SUBMIT_FORM_FOR_WORK_OBJECT: hasForms,
		SEARCH_CLIENT_PROPERTIES: can("viewClients"),
		SEARCH_PRODUCTS_AND_SERVICES: can("viewPricing"),
		CREATE_FEEDBACK: true,
		SCHEDULE_LOOKUP: can("viewScheduleTab"),
	};
	// The order comes from TOOL_NAMES, not from the record above, so moving an entry there changes
	// nothing.
	return {
		availableTools: Object.values(TOOL_NAMES).filter((name) => tools[name]),
		availableFormTypes,
	};
}
