import { type FeatureRoute, HOME_ROUTE, lazyScreen } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: HOME_ROUTE,
		screen: lazyScreen(async () => (await import("./views/Home")).HomeLoader),
		isOnWhite: true,
	},
];
