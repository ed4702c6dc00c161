import {
	ABOUT_ROUTE,
	DELETE_ACCOUNT_ROUTE,
	DEVELOPER_SETTING_ROUTE,
	type FeatureRoute,
	FRANCHISE_SWITCHER_ROUTE,
	lazyScreen,
	MORE_ROUTE,
	PREFERENCE_SETTING_ROUTE,
	SUPPORT_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: MORE_ROUTE,
		screen: lazyScreen(async () => (await import("./views/MoreView")).MoreViewLoader),
		isOnWhite: true,
	},
	{
		name: PREFERENCE_SETTING_ROUTE,
		screen: lazyScreen(async () => (await import("./views/Preferences")).Preferences),
		isOnWhite: true,
	},
	{
		name: SUPPORT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/Support")).Support),
	},
	{
		name: ABOUT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/About")).About),
	},
	{
		name: DEVELOPER_SETTING_ROUTE,
		screen: lazyScreen(async () => (await import("./views/DeveloperSettings")).DeveloperSettings),
	},
	{
		name: DELETE_ACCOUNT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/DeleteAccount")).DeleteAccount),
		isOnWhite: true,
	},
	{
		name: FRANCHISE_SWITCHER_ROUTE,
		screen: lazyScreen(async () => (await import("./views/SwitchFranchise")).SwitchFranchiseView),
		isOnWhite: true,
	},
];
