import {
	type FeatureRoute,
	INVOICE_DISCOUNT_EDIT_ROUTE,
	INVOICE_REVIEW_ROUTE,
	INVOICE_TAX_RATE_SELECTOR_ROUTE,
	INVOICE_VIEW_ROUTE,
	lazyScreen,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: INVOICE_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/InvoiceView")).InvoiceView),
		// The point-of-sale layout has an invoice screen of its own.
		places: ["common"],
	},
	{
		name: INVOICE_REVIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/InvoiceReview")).InvoiceReview),
	},
	{
		name: INVOICE_DISCOUNT_EDIT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/InvoiceEdit/screens")).DiscountEdit),
	},
	{
		name: INVOICE_TAX_RATE_SELECTOR_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/InvoiceEdit/screens")).TaxRateSelectorView,
		),
	},
];
