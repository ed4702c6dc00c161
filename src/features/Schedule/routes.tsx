import {
	type FeatureRoute,
	lazyScreen,
	SCHEDULE_FILTER_VIEW_ROUTE,
	SCHEDULE_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: SCHEDULE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ScheduleView")).ScheduleView),
	},
	{
		name: SCHEDULE_FILTER_VIEW_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/ScheduleFilterView")).ScheduleFilterViewLoader,
		),
	},
];
