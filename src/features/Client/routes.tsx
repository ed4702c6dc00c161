import {
	CLIENT_CONTACT_DETAILS_EDIT_ROUTE,
	CLIENT_CREATE_ROUTE,
	CLIENT_PROPERTIES_ROUTE,
	CLIENT_SEARCH_ROUTE,
	CLIENT_UPSERT_ROUTE,
	CLIENT_VIEW_ROUTE,
	type FeatureRoute,
	LEAD_SOURCE_EDIT_ROUTE,
	lazyScreen,
	POS_CLIENT_CREATE_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: CLIENT_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ClientView")).ClientView),
		// The point-of-sale layout has a client screen of its own.
		groups: ["common"],
	},
	{
		name: CLIENT_CREATE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ClientCreate")).ClientCreate),
	},
	{
		name: POS_CLIENT_CREATE_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/ClientCreate/POSClientCreate")).POSClientCreate,
		),
	},
	{
		name: CLIENT_SEARCH_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ClientSearch")).ClientSearch),
	},
	{
		name: CLIENT_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ClientEdit")).ClientEdit),
	},
	{
		name: CLIENT_CONTACT_DETAILS_EDIT_ROUTE,
		screen: lazyScreen(
			async () =>
				(await import("./views/ClientEdit/views/ClientContactDetailsEdit"))
					.ClientContactDetailsEdit,
		),
	},
	{
		name: LEAD_SOURCE_EDIT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/LeadSourceEdit")).LeadSourceEdit),
	},
	{
		name: CLIENT_PROPERTIES_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/ClientPropertiesView")).ClientPropertiesView,
		),
	},
];
