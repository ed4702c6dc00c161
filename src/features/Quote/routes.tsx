import {
	type FeatureRoute,
	lazyScreen,
	QUOTE_CONTRACT_DISCLAIMER_ROUTE,
	QUOTE_CREATE_CLIENT_MESSAGE_ROUTE,
	QUOTE_CREATE_ROUTE,
	QUOTE_EDIT_CLIENT_MESSAGE_ROUTE,
	QUOTE_EDIT_PAYMENT_SETTINGS_ROUTE,
	QUOTE_INTRODUCTION_ROUTE,
	QUOTE_REVIEW_ROUTE,
	QUOTE_REVIEWS_ROUTE,
	QUOTE_VIEW_ROUTE,
} from "@/navigation/routes";

const edits = () => import("./views/QuoteEdit/screens");

export const routes: FeatureRoute[] = [
	{
		name: QUOTE_CREATE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/QuoteCreate")).QuoteCreate),
	},
	{
		name: QUOTE_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/QuoteView")).QuoteView),
	},
	{
		name: QUOTE_REVIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/QuoteReview")).QuoteReview),
	},
	{
		name: QUOTE_EDIT_CLIENT_MESSAGE_ROUTE,
		screen: lazyScreen(async () => (await edits()).QuoteEditClientMessage),
	},
	{
		name: QUOTE_CREATE_CLIENT_MESSAGE_ROUTE,
		screen: lazyScreen(async () => (await edits()).QuoteCreateClientMessage),
	},
	{
		name: QUOTE_CONTRACT_DISCLAIMER_ROUTE,
		screen: lazyScreen(async () => (await edits()).QuoteContractDisclaimer),
	},
	{
		name: QUOTE_EDIT_PAYMENT_SETTINGS_ROUTE,
		screen: lazyScreen(async () => (await edits()).QuoteEditPaymentSettings),
	},
	{
		name: QUOTE_INTRODUCTION_ROUTE,
		screen: lazyScreen(
			async () => (await import("./QuoteLayoutSections/views/Introduction")).Introduction,
		),
	},
	{
		name: QUOTE_REVIEWS_ROUTE,
		screen: lazyScreen(
			async () => (await import("./QuoteLayoutSections/views/QuoteReviews")).QuoteReviews,
		),
	},
];
