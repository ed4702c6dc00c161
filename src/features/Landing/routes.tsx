import { type FeatureRoute, LANDING_ROUTE, lazyScreen } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: LANDING_ROUTE,
		screen: lazyScreen(async () => (await import("./views/Landing")).Landing),
		options: { headerShown: false, gestureEnabled: false },
		isOnWhite: true,
	},
];
