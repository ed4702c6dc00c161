import {
	type FeatureRoute,
	lazyScreen,
	MONEY_MANAGEMENT_LOADING_ACCOUNT_ROUTE,
	MONEY_MANAGEMENT_ROUTE,
} from "@/navigation/routes";

const still = { animation: "none" } as const;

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
		options: still,
		isOnWhite: true,
	},
];
