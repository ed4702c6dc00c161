import {
	type FeatureRoute,
	JOB_FORM_VIEW_ROUTE,
	lazyScreen,
	SIGNATURE_INPUT_ROUTE,
	VISIT_SUBMISSION_EDIT_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: VISIT_SUBMISSION_EDIT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JobFormEdit")).VisitFormEdit),
	},
	{
		name: JOB_FORM_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/JobFormView")).JobFormView),
	},
	{
		name: SIGNATURE_INPUT_ROUTE,
		screen: lazyScreen(
			async () =>
				(await import("@/components/CustomForm/SignatureInput/SignatureInput")).SignatureInput,
		),
	},
];
