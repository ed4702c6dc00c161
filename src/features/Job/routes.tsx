import {
	type FeatureRoute,
	JOB_CREATE_ROUTE,
	JOB_EDIT_ROUTE,
	JOB_FORM_SELECT_ROUTE,
	JOB_SEARCH_ROUTE,
	JOB_VIEW_ROUTE,
	JOB_VIEW_VISIT_LIST_ROUTE,
	lazyScreen,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: JOB_CREATE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JobCreate")).JobCreate),
	},
	{
		name: JOB_EDIT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JobEdit")).JobEdit),
	},
	{
		name: JOB_FORM_SELECT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JobFormSelect")).JobFormSelect),
	},
	{
		name: JOB_SEARCH_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JobSearch")).JobSearch),
	},
	{
		name: JOB_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JobView")).JobView),
	},
	{
		name: JOB_VIEW_VISIT_LIST_ROUTE,
		screen: lazyScreen(async () => (await import("./views/VisitList")).VisitListView),
	},
];
