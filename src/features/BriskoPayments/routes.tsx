import {
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_LANDING_SCREEN_ROUTE,
	BRISKO_PAYMENTS_MANUAL_CONNECTION_VIEW_ROUTE,
	BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE,
	BRISKO_PAYMENTS_STRIPE_HOSTED_ONBOARDING_ROUTE,
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE,
	type FeatureRoute,
	lazyScreen,
} from "@/navigation/routes";

export const routes: FeatureRoute[] = [
	{
		name: BRISKO_PAYMENTS_HOME_ROUTE,
		screen: lazyScreen(async () => (await import("./views/BriskoPaymentsHome")).BriskoPaymentsHome),
	},
	{
		name: BRISKO_PAYMENTS_LANDING_SCREEN_ROUTE,
		screen: lazyScreen(async () => (await import("./views/LandingScreen")).LandingScreen),
		isOnWhite: true,
	},
	{
		name: BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
		screen: lazyScreen(async () => (await import("./views/StripeLaunch")).StripeLaunch),
		groups: ["paymentsSetUp"],
		isOnWhite: true,
	},
	{
		name: BRISKO_PAYMENTS_STRIPE_HOSTED_ONBOARDING_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/StripeHostedOnboarding")).StripeHostedOnboarding,
		),
		isOnWhite: true,
	},
	{
		name: BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ChargesEnabled")).ChargesEnabled),
		groups: ["paymentsSetUp"],
		isOnWhite: true,
	},
	{
		name: BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE,
		screen: lazyScreen(async () => (await import("./views/PlaidLaunch")).PlaidLaunch),
		isOnWhite: true,
	},
	{
		name: BRISKO_PAYMENTS_MANUAL_CONNECTION_VIEW_ROUTE,
		screen: lazyScreen(async () => (await import("./views/ManualConnection")).ManualConnection),
		isOnWhite: true,
	},
	{
		name: BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE,
		screen: lazyScreen(async () => (await import("./views/WelcomeScreen")).WelcomeScreen),
		isOnWhite: true,
	},
];
