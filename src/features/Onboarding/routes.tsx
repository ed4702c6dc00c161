import {
	BENEFITS_FLOW_ROUTE,
	type FeatureRoute,
	lazyScreen,
	MODULAR_ONBOARDING_LOADING_SCREEN_ROUTE,
	NEW_BENEFITS_ONBOARDING_ROUTE,
	NOTIFICATION_PROMPT_ROUTE,
} from "@/navigation/routes";

const loadViews = () => import("./views");

export const routes: FeatureRoute[] = [
	{
		name: MODULAR_ONBOARDING_LOADING_SCREEN_ROUTE,
		screen: lazyScreen(async () => (await loadViews()).ModularOnboardingLoadingScreen),
		options: { gestureEnabled: false, headerShown: false },
	},
	{
		name: BENEFITS_FLOW_ROUTE,
		screen: lazyScreen(async () => (await loadViews()).BenefitsFlow),
		options: { gestureEnabled: false },
		isOnWhite: true,
	},
	{
		name: NOTIFICATION_PROMPT_ROUTE,
		screen: lazyScreen(async () => (await loadViews()).NotificationPrompt),
		options: { gestureEnabled: false },
		isOnWhite: true,
	},
	{
		name: NEW_BENEFITS_ONBOARDING_ROUTE,
		screen: lazyScreen(
			async () => (await import("./views/NewBenefitsOnboarding")).NewBenefitsOnboarding,
		),
		options: { headerShown: false },
		isOnWhite: true,
	},
];
