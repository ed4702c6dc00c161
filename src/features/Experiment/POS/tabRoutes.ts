import {
	CLIENT_VIEW_ROUTE,
	type FeatureRoute,
	INVOICE_VIEW_ROUTE,
	lazyScreen,
	POS_CLIENTS_ROUTE,
	POS_PAYMENTS_ROUTE,
	POS_PRODUCT_OR_SERVICE_UPSERT_ROUTE,
	POS_PRODUCTS_AND_SERVICES_ROUTE,
	POS_SETTINGS_ROUTE,
} from "@/navigation/routes";

const importProductViews = () => import("./productViews");

/** Clients, payments and what a seller sets up once. */
export const tabRoutes: FeatureRoute[] = [
	{
		name: POS_CLIENTS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/POSClients/POSClients")).POSClients),
		isOnWhite: true,
	},
	{
		name: CLIENT_VIEW_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/POSClientView/POSClientView")).POSClientView,
		),
		groups: ["posClients", "posPayments"],
	},
	{
		name: POS_PAYMENTS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/POSPayments/POSPayments")).POSPayments),
		isOnWhite: true,
	},
	{
		name: INVOICE_VIEW_ROUTE,
		screen: lazyScreen(
			async () =>
				(await import("./views/POSPaymentView/POSPaymentViewLoader")).POSPaymentViewLoader,
		),
		groups: ["posPayments"],
	},
	{
		name: POS_SETTINGS_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/POSSettings/POSSettingsLoader")).POSSettingsLoader,
		),
		isOnWhite: true,
	},
	{
		name: POS_PRODUCTS_AND_SERVICES_ROUTE,
		screen: lazyScreen(async () => (await importProductViews()).POSProductsAndServices),
		isOnWhite: true,
	},
	{
		name: POS_PRODUCT_OR_SERVICE_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await importProductViews()).POSProductOrServiceUpsert),
	},
];
