import {
	type FeatureRoute,
	lazyScreen,
	TIME_SHEET_EDIT_ROUTE,
	TIMESHEET_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: TIMESHEET_ROUTE,
		screen: lazyScreen(async () => (await import("./views/TimesheetView")).TimesheetView),
		isOnWhite: true,
	},
	{
		name: TIME_SHEET_EDIT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/TimesheetEdit")).TimesheetEditLoader),
	},
];
