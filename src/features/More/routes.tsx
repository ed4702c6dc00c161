import {
	type FeatureRoute,
	lazyScreen,
	MORE_ROUTE,
	PREFERENCE_SETTING_ROUTE,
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
];
