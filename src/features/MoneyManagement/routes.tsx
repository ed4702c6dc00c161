import {
	type FeatureRoute,
	lazyScreen,
	MONEY_MANAGEMENT_ACCOUNT_TERMS_ROUTE,
	MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE,
	MONEY_MANAGEMENT_CARD_DETAILS_ROUTE,
	MONEY_MANAGEMENT_ISSUE_CARD_ROUTE,
	MONEY_MANAGEMENT_LOADING_ACCOUNT_ROUTE,
	MONEY_MANAGEMENT_MANAGE_ACCOUNT_ROUTE,
	MONEY_MANAGEMENT_MOVE_MONEY_ROUTE,
	MONEY_MANAGEMENT_ONBOARDING_STATUS_ROUTE,
	MONEY_MANAGEMENT_ROUTE,
	MONEY_MANAGEMENT_SIGN_UP_ADDRESS_CONFIRM_ROUTE,
	MONEY_MANAGEMENT_SIGN_UP_ENTRY_ROUTE,
	MONEY_MANAGEMENT_SPENDING_CATEGORIES_SELECTION_ROUTE,
	MONEY_MANAGEMENT_STRIPE_HOSTED_WEBVIEW_ROUTE,
	MONEY_MANAGEMENT_TRANSACTION_RECEIPT_ROUTE,
	MONEY_MANAGEMENT_WEBVIEW_ROUTE,
} from "@/navigation/routes";

const withoutAnimation = { animation: "none" } as const;

export const routes: FeatureRoute[] = [
	{
		name: MONEY_MANAGEMENT_LOADING_ACCOUNT_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/BriskoMoneyLoading")).BriskoMoneyLoadingLoader,
		),
		isOnWhite: true,
	},
	{
		name: MONEY_MANAGEMENT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/MoneyHome")).MoneyHome),
		options: withoutAnimation,
		isOnWhite: true,
	},
	{
		name: MONEY_MANAGEMENT_MANAGE_ACCOUNT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ManageAccount")).ManageAccount),
	},
	{
		name: MONEY_MANAGEMENT_TRANSACTION_RECEIPT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/TransactionReceipt")).TransactionReceipt),
		isOnWhite: true,
	},
	{
		name: MONEY_MANAGEMENT_CARD_DETAILS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/CardDetails")).CardDetails),
	},
	{
		name: MONEY_MANAGEMENT_ISSUE_CARD_ROUTE,
		screen: lazyScreen(async () => (await import("./views/IssueCard")).IssueCard),
		isOnWhite: true,
	},
	{
		name: MONEY_MANAGEMENT_SPENDING_CATEGORIES_SELECTION_ROUTE,
		screen: lazyScreen(
			async () =>
				(await import("./components/SpendingCategoriesSelection")).SpendingCategoriesSelection,
		),
	},
	{
		name: MONEY_MANAGEMENT_ACTIVATE_NEW_CARD_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ActivateNewCard")).ActivateNewCard),
		isOnWhite: true,
	},
	{
		name: MONEY_MANAGEMENT_MOVE_MONEY_ROUTE,
		screen: lazyScreen(async () => (await import("./views/MoveMoney")).MoveMoney),
		options: withoutAnimation,
		isOnWhite: true,
	},
	{
		name: MONEY_MANAGEMENT_SIGN_UP_ENTRY_ROUTE,
		screen: lazyScreen(async () => (await import("./views/SignUpEntry")).SignUpEntry),
		options: withoutAnimation,
		isOnWhite: true,
	},
	{
		name: MONEY_MANAGEMENT_SIGN_UP_ADDRESS_CONFIRM_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/SignUpAddressConfirmation")).SignUpAddressConfirmation,
		),
		options: withoutAnimation,
		isOnWhite: true,
	},
	{
		name: MONEY_MANAGEMENT_ONBOARDING_STATUS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/SignUpStatus")).SignUpStatus),
		options: withoutAnimation,
		isOnWhite: true,
	},
	{
		name: MONEY_MANAGEMENT_STRIPE_HOSTED_WEBVIEW_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/MoneyStripeHostedOnboarding")).MoneyStripeHostedOnboarding,
		),
		options: { headerShown: false },
	},
	{
		name: MONEY_MANAGEMENT_WEBVIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/MoneyWebViewModal")).MoneyWebViewModal),
		isOnWhite: true,
	},
	{
		name: MONEY_MANAGEMENT_ACCOUNT_TERMS_ROUTE,
		screen: lazyScreen(
			async () =>
				(await import("./views/ManageAccountTermsConditions")).ManageAccountTermsConditions,
		),
		isOnWhite: true,
	},
];
