import {
	type FeatureRoute,
	lazyScreen,
	TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE,
	TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE,
		isOnWhite: true,
		screen: lazyScreen(
			async () => (await import("./views/TwoFactorAuthenticationView")).TwoFactorAuthenticationView,
		),
	},
	{
		name: TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE,
		isOnWhite: true,
		screen: lazyScreen(
			async () =>
				(await import("./views/TwoFactorAuthenticationSetupView")).TwoFactorAuthenticationSetupView,
		),
	},
];
