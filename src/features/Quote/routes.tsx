import { type FeatureRoute, lazyScreen, QUOTE_REVIEW_ROUTE } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: QUOTE_REVIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/QuoteReview")).QuoteReview),
	},
];
