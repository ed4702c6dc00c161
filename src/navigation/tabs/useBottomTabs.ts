/*
 * Builds the entries of the classic layout's bottom bar and names the tab to open by default. Each
 * entry leads to a tab and, through `params.screen`, to one screen in that tab's own stack. The
 * names are translated during rendering, so the array is a new one after each render.
 */
import { type MessageDescriptor, useIntl } from "react-intl";
import {
	HOME_ROUTE,
	HOME_TAB_ROUTE,
	MORE_ROUTE,
	MORE_TAB_ROUTE,
	type RouteName,
	SCHEDULE_ROUTE,
	SCHEDULE_TAB_ROUTE,
	SEARCH_ROUTE,
	SEARCH_TAB_ROUTE,
	TIMESHEET_ROUTE,
	TIMESHEET_TAB_ROUTE,
} from "@/navigation/routes";
import type { IconName } from "@/tessaline";
import { messages } from "../messages";
import type { BottomTabItem } from "./bar/types";

/** The classic layout's tabs, in order. The first one that a person sees is where the app opens. */
export function useBottomTabs(): { tabs: BottomTabItem[]; defaultTabRoute: RouteName } {
	const { formatMessage } = useIntl();
	// The tab's route doubles as `id`, so no route may appear twice in the list.
	const tab = (
		route: RouteName,
		screen: RouteName,
		name: MessageDescriptor,
		iconName: IconName,
	): BottomTabItem => ({
		id: route,
		route,
		params: { screen },
		name: formatMessage(name),
		iconName,
	});
	const tabs = [
		tab(HOME_TAB_ROUTE, HOME_ROUTE, messages.home, "home"),
		tab(SCHEDULE_TAB_ROUTE, SCHEDULE_ROUTE, messages.schedule, "calendar"),
		tab(TIMESHEET_TAB_ROUTE, TIMESHEET_ROUTE, messages.timeSheet, "timer"),
		tab(SEARCH_TAB_ROUTE, SEARCH_ROUTE, messages.search, "search"),
		tab(MORE_TAB_ROUTE, MORE_ROUTE, messages.more, "more"),
	];
	return { tabs, defaultTabRoute: HOME_TAB_ROUTE };
}
