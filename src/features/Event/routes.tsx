import { EVENT_VIEW_ROUTE, type FeatureRoute, lazyScreen } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: EVENT_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/EventView")).EventView),
	},
];
