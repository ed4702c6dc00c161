import {
	type FeatureRoute,
	FLAT_NAV_CLIENTS_ROUTE,
	FLAT_NAV_INVOICES_ROUTE,
	FLAT_NAV_JOBS_ROUTE,
	FLAT_NAV_QUOTES_ROUTE,
	lazyScreen,
	SEARCH_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: SEARCH_ROUTE,
		screen: lazyScreen(async () => (await import("./views/Search")).Search),
		isOnWhite: true,
	},
	{
		name: FLAT_NAV_QUOTES_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ObjectLists")).QuotesList),
		isOnWhite: true,
	},
	{
		name: FLAT_NAV_JOBS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ObjectLists")).JobsList),
		isOnWhite: true,
	},
	{
		name: FLAT_NAV_INVOICES_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ObjectLists")).InvoicesList),
		isOnWhite: true,
	},
	{
		name: FLAT_NAV_CLIENTS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ObjectLists")).ClientsList),
		isOnWhite: true,
	},
];
