import { type FeatureRoute, lazyScreen, TIMESHEET_ROUTE } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: TIMESHEET_ROUTE,
		screen: lazyScreen(async () => (await import("./views/Timesheet")).TimesheetView),
	},
];
