import {
	type FeatureRoute,
	lazyScreen,
	PROPERTY_SEARCH_ROUTE,
	PROPERTY_UPSERT_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: PROPERTY_SEARCH_ROUTE,
		screen: lazyScreen(async () => (await import("./views/PropertySearch")).PropertySearch),
	},
	{
		name: PROPERTY_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/PropertyUpsert")).PropertyUpsert),
	},
];
