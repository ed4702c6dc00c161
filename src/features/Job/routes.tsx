import { type FeatureRoute, JOB_VIEW_ROUTE, lazyScreen } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: JOB_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JobView")).JobView),
	},
];
