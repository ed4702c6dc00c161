import {
	HOME_ROUTE,
	HOME_TAB_ROUTE,
	MORE_ROUTE,
	MORE_TAB_ROUTE,
	open,
	SCHEDULE_ROUTE,
	SCHEDULE_TAB_ROUTE,
	SEARCH_ROUTE,
	SEARCH_TAB_ROUTE,
	TIMESHEET_ROUTE,
	TIMESHEET_TAB_ROUTE,
} from "@/navigation/routes";

const tabs = {
	navigateToHome: () => open(HOME_TAB_ROUTE, { screen: HOME_ROUTE }),
	navigateToSchedule: () => open(SCHEDULE_TAB_ROUTE, { screen: SCHEDULE_ROUTE }),
	navigateToTimesheet: () => open(TIMESHEET_TAB_ROUTE, { screen: TIMESHEET_ROUTE }),
	navigateToSearch: () => open(SEARCH_TAB_ROUTE, { screen: SEARCH_ROUTE }),
	navigateToMore: () => open(MORE_TAB_ROUTE, { screen: MORE_ROUTE }),
};

/** Functions that open a main tab at its first screen, and close everything above the tabs. */
export const usePrimaryTabsNavigation = (): typeof tabs => tabs;
