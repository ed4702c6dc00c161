import {
	ASSESSMENT_EDIT_ROUTE,
	ASSESSMENT_FORM_SELECT_ROUTE,
	ASSESSMENT_VIEW_LOADER_ROUTE,
	type FeatureRoute,
	lazyScreen,
	REQUEST_CREATE_ROUTE,
	REQUEST_DETAILS_ROUTE,
	REQUEST_FORM_SECTION_EDIT_ROUTE,
	REQUEST_TITLE_EDIT_ROUTE,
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
	{
		name: REQUEST_CREATE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/RequestCreate")).RequestCreate),
	},
	{
		name: REQUEST_DETAILS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/RequestDetails")).RequestDetails),
	},
	{
		name: REQUEST_TITLE_EDIT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/RequestTitleEdit")).RequestTitleEdit),
	},
	{
		name: REQUEST_FORM_SECTION_EDIT_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/RequestFormSectionEdit")).RequestFormSectionEdit,
		),
	},
	{
		name: ASSESSMENT_EDIT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/AssessmentEdit")).AssessmentEdit),
	},
	{
		name: ASSESSMENT_FORM_SELECT_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/AssessmentFormSelect")).AssessmentFormSelect,
		),
	},
];
