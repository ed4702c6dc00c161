/*
 * Registers the business health screen, whose code is loaded through a dynamic import.
 */
import { BUSINESS_HEALTH_VIEW_ROUTE, type FeatureRoute, lazyScreen } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: BUSINESS_HEALTH_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/BusinessHealthView")).BusinessHealthView),
	},
];
