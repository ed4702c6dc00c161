import {
	type FeatureRoute,
	INVOICE_CLIENT_MESSAGE_ROUTE,
	INVOICE_CONTRACT_DISCLAIMER_ROUTE,
	INVOICE_CREATE_ROUTE,
	INVOICE_DETAILS_EDIT_ROUTE,
	INVOICE_DISCOUNT_EDIT_ROUTE,
	INVOICE_EDIT_PAYMENT_SETTINGS_ROUTE,
	INVOICE_QUICK_CREATE_INVOICE_FROM_JOB_ROUTE,
	INVOICE_REVIEW_ROUTE,
	INVOICE_TAX_RATE_SELECTOR_ROUTE,
	INVOICE_VIEW_ROUTE,
	lazyScreen,
} from "@/navigation/routes";

const importEditScreens = () => import("./views/InvoiceEdit/editScreens");

export const routes: FeatureRoute[] = [
	{
		name: INVOICE_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/InvoiceView")).InvoiceView),
		// The point of sale has an invoice screen of its own.
		groups: ["common"],
	},
	{
		name: INVOICE_CREATE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/InvoiceCreate")).InvoiceCreate),
	},
	{
		name: INVOICE_QUICK_CREATE_INVOICE_FROM_JOB_ROUTE,
		screen: lazyScreen(
			async () =>
				(await import("./views/InvoiceQuickCreateInvoiceFromJob")).InvoiceQuickCreateInvoiceFromJob,
		),
	},
	{
		name: INVOICE_REVIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/InvoiceReview")).InvoiceReview),
	},
	{
		name: INVOICE_DISCOUNT_EDIT_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).DiscountEdit),
	},
	{
		name: INVOICE_TAX_RATE_SELECTOR_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).TaxRateSelectorView),
	},
	{
		name: INVOICE_CLIENT_MESSAGE_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).InvoiceClientMessage),
	},
	{
		name: INVOICE_CONTRACT_DISCLAIMER_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).InvoiceContractDisclaimer),
	},
	{
		name: INVOICE_EDIT_PAYMENT_SETTINGS_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).InvoiceEditPaymentSettings),
	},
	{
		name: INVOICE_DETAILS_EDIT_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/InvoiceEdit/InvoiceDetails")).InvoiceDetails,
		),
	},
];
