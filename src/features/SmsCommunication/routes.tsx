import { type FeatureRoute, lazyScreen, SEND_BY_SMS_ROUTE } from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: SEND_BY_SMS_ROUTE,
		screen: lazyScreen(async () => (await import("./views/SendBySms")).SendBySms),
	},
];
