import {
	type FeatureRoute,
	LINK_GOOGLE_ACCOUNT_ROUTE,
	LOGIN_ROUTE,
	lazyScreen,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: LOGIN_ROUTE,
		screen: lazyScreen(async () => (await import("./views/LoginView")).LoginView),
		options: { gestureEnabled: false },
		isOnWhite: true,
	},
	{
		name: LINK_GOOGLE_ACCOUNT_ROUTE,
		screen: lazyScreen(async () => (await import("./views/LinkGoogleAccount")).LinkGoogleAccount),
		isOnWhite: true,
	},
];
