import { type FeatureRoute, lazyScreen, SCHEDULE_ROUTE } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: SCHEDULE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ScheduleView")).ScheduleView),
	},
];
