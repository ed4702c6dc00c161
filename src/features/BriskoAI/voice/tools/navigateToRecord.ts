import { Platform } from "react-native";
import { recordParams, TIMESHEET_ROUTE, TIMESHEET_TAB_ROUTE } from "@/navigation/routes";
import type { Navigator } from "../Navigator";
import { AI_CAPABLE_RECORD_ROUTES, RECORD_TABS } from "./catalogue";

interface Target {
	navigator: Navigator;
	recordType: string;
	recordId: string;
	subTabView?: string;
}

/** Opens a record on one of its tabs, by default the first. */
export function navigateToRecord({
	navigator,
	recordType,
	recordId,
	subTabView = "",
}: Target): boolean {
	const name = Object.values(AI_CAPABLE_RECORD_ROUTES).find((route) => route === recordType);
	const param = name && recordParams[name];
	if (!param) return false;
	const tabs = RECORD_TABS[name];
	const screen = tabs?.includes(subTabView) ? subTabView : tabs?.[0];
	const params = {
		...(screen && { screen }),
		[param]: recordId,
		// Refetches a record that is in front already, since the assistant may have changed it.
		_refresh: Date.now(),
		allowTabNavAnimation: Platform.OS === "android",
	};
	return navigator.open(name, params as never);
}

export const navigateToTimesheetRoute = (navigator: Navigator): boolean =>
	navigator.open(TIMESHEET_TAB_ROUTE, {
		screen: TIMESHEET_ROUTE,
		params: { _refresh: Date.now() },
	});
