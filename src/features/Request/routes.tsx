import {
	ASSESSMENT_VIEW_LOADER_ROUTE,
	type FeatureRoute,
	lazyScreen,
	REQUEST_VIEW_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: REQUEST_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/RequestView")).RequestView),
	},
	{
		name: ASSESSMENT_VIEW_LOADER_ROUTE,
		screen: lazyScreen(async () => (await import("./views/RequestView")).AssessmentViewLoader),
	},
];
