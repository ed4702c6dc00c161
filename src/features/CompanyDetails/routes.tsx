import { COMPANY_DETAILS_ROUTE, type FeatureRoute, lazyScreen } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: COMPANY_DETAILS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/CompanyDetailsEdit")).CompanyDetailsEdit),
	},
];
