import {
	type FeatureRoute,
	lazyScreen,
	QUOTE_CHOICE_SET_ROUTE,
	QUOTE_CONTRACT_DISCLAIMER_ROUTE,
	QUOTE_CREATE_CLIENT_MESSAGE_ROUTE,
	QUOTE_CREATE_REQUIRED_DEPOSIT_ROUTE,
	QUOTE_CREATE_ROUTE,
	QUOTE_DEPOSIT_EDIT_ROUTE,
	QUOTE_DETAILS_EDIT_ROUTE,
	QUOTE_EDIT_CLIENT_MESSAGE_ROUTE,
	QUOTE_EDIT_PAYMENT_SETTINGS_ROUTE,
	QUOTE_FILE_UPLOAD_ROUTE,
	QUOTE_INTRODUCTION_ROUTE,
	QUOTE_REVIEW_ROUTE,
	QUOTE_REVIEWS_ROUTE,
	QUOTE_TEMPLATE_LIST_ROUTE,
	QUOTE_VIEW_ROUTE,
	REQUESTED_CHANGES_ROUTE,
} from "@/navigation/routes";

const importEditScreens = () => import("./views/QuoteEdit/screens");
const importDepositScreens = () => import("./views/DepositEdit");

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
		screen: lazyScreen(async () => (await importEditScreens()).QuoteEditClientMessage),
	},
	{
		name: QUOTE_CREATE_CLIENT_MESSAGE_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).QuoteCreateClientMessage),
	},
	{
		name: QUOTE_CONTRACT_DISCLAIMER_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).QuoteContractDisclaimer),
	},
	{
		name: QUOTE_EDIT_PAYMENT_SETTINGS_ROUTE,
		screen: lazyScreen(async () => (await importEditScreens()).QuoteEditPaymentSettings),
	},
	{
		name: QUOTE_DEPOSIT_EDIT_ROUTE,
		screen: lazyScreen(async () => (await importDepositScreens()).DepositEdit),
	},
	{
		name: QUOTE_CREATE_REQUIRED_DEPOSIT_ROUTE,
		screen: lazyScreen(async () => (await importDepositScreens()).QuoteCreateRequiredDeposit),
	},
	{
		name: QUOTE_DETAILS_EDIT_ROUTE,
		screen: lazyScreen(
			async () => (await import("./components/QuoteDetails/QuoteDetailsEdit")).QuoteDetailsEdit,
		),
	},
	{
		name: QUOTE_CHOICE_SET_ROUTE,
		screen: lazyScreen(async () => (await import("./QuoteChoiceSets")).QuoteChoiceSet),
	},
	{
		name: REQUESTED_CHANGES_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/RequestedChangesEdit")).RequestedChangesEdit,
		),
	},
	{
		name: QUOTE_TEMPLATE_LIST_ROUTE,
		screen: lazyScreen(async () => (await import("./views/QuoteTemplateList")).QuoteTemplateList),
	},
	{
		name: QUOTE_FILE_UPLOAD_ROUTE,
		screen: lazyScreen(
			async () => (await import("./QuoteLayoutSections/views/QuoteFileUpload")).QuoteFileUpload,
		),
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
