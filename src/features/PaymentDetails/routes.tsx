import { type FeatureRoute, lazyScreen, PAYMENT_DETAILS_ROUTE } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: PAYMENT_DETAILS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/PaymentDetailsView")).PaymentDetailsView),
	},
];
