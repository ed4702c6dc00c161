import {
	type FeatureRoute,
	INVOICE_CREATE_DISCOUNT_EDIT_ROUTE,
	INVOICE_CREATE_LINE_ITEM_UPSERT_ROUTE,
	INVOICE_EDIT_LINE_ITEM_UPSERT_ROUTE,
	JOB_CREATE_LINE_ITEM_UPSERT_ROUTE,
	JOB_EDIT_LINE_ITEM_UPSERT_ROUTE,
	LINE_ITEM_SELECTOR_ROUTE,
	lazyScreen,
	QUOTE_CREATE_LINE_ITEM_UPSERT_ROUTE,
	QUOTE_DISCOUNT_EDIT_ROUTE,
	QUOTE_EDIT_LINE_ITEM_UPSERT_ROUTE,
	REQUEST_CREATE_LINE_ITEM_UPSERT_ROUTE,
	REQUEST_EDIT_LINE_ITEM_UPSERT_ROUTE,
	VISIT_EDIT_LINE_ITEM_UPSERT_ROUTE,
} from "@/navigation/routes";

const importEditScreens = () => import("./views/editScreens");
const importCreateScreens = () => import("./views/createScreens");
const importDiscountScreens = () => import("./views/discountScreens");

export const routes: FeatureRoute[] = [
	{
		name: LINE_ITEM_SELECTOR_ROUTE,
		screen: lazyScreen(
			async () => (await import("./components/LineItemSelector")).LineItemSelector,
		),
	},
	{
		name: JOB_EDIT_LINE_ITEM_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).JobEditLineItemUpsert),
	},
	{
		name: QUOTE_EDIT_LINE_ITEM_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).QuoteEditLineItemUpsert),
	},
	{
		name: VISIT_EDIT_LINE_ITEM_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).VisitEditLineItemUpsert),
	},
	{
		name: REQUEST_EDIT_LINE_ITEM_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).RequestEditLineItemUpsert),
	},
	{
		name: INVOICE_EDIT_LINE_ITEM_UPSERT_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/InvoiceEditLineItemUpsert")).InvoiceEditLineItemUpsert,
		),
	},
	{
		name: QUOTE_CREATE_LINE_ITEM_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await importCreateScreens()).QuoteCreateLineItemUpsert),
	},
	{
		name: REQUEST_CREATE_LINE_ITEM_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await importCreateScreens()).RequestCreateLineItemUpsert),
	},
	{
		name: INVOICE_CREATE_LINE_ITEM_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await importCreateScreens()).InvoiceCreateLineItemUpsert),
	},
	{
		name: JOB_CREATE_LINE_ITEM_UPSERT_ROUTE,
		screen: lazyScreen(async () => (await importCreateScreens()).JobCreateLineItemUpsert),
	},
	{
		name: QUOTE_DISCOUNT_EDIT_ROUTE,
		screen: lazyScreen(async () => (await importDiscountScreens()).QuoteDiscountEdit),
	},
	{
		name: INVOICE_CREATE_DISCOUNT_EDIT_ROUTE,
		screen: lazyScreen(async () => (await importDiscountScreens()).InvoiceCreateDiscountEdit),
	},
];
