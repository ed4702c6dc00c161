import {
	type FeatureRoute,
	INVOICE_CREATE_TAX_UPSERT_ROUTE,
	lazyScreen,
	QUOTE_TAX_RATE_EDIT_ROUTE,
	TAX_RATE_CREATE_ROUTE,
} from "@/navigation/routes";

const taxRateEditScreen = lazyScreen(async () => (await import("./views/TaxRateEdit")).TaxRateEdit);

export const routes: FeatureRoute[] = [
	{ name: QUOTE_TAX_RATE_EDIT_ROUTE, screen: taxRateEditScreen },
	{ name: INVOICE_CREATE_TAX_UPSERT_ROUTE, screen: taxRateEditScreen },
	{
		name: TAX_RATE_CREATE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/TaxRateCreate")).TaxRateCreate),
	},
];
