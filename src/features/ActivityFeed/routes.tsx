import { ACTIVITY_FEED_ROUTE, type FeatureRoute, lazyScreen } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: ACTIVITY_FEED_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ActivityFeed")).ActivityFeedLoader),
	},
];
