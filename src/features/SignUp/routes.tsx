import {
	AUTH0_SIGN_UP_ROUTE,
	BUSINESS_GOAL_ROUTE,
	COMPANY_SETUP_ROUTE,
	type FeatureRoute,
	lazyScreen,
	SIGN_UP_ROUTE,
} from "@/navigation/routes";

const screen = lazyScreen(async () => (await import("./views/SignUpView")).SignUpView);
const step = { options: { gestureEnabled: false }, isOnWhite: true };

export const routes: FeatureRoute[] = [
	{ name: SIGN_UP_ROUTE, screen, ...step },
	{ name: AUTH0_SIGN_UP_ROUTE, screen, ...step },
	{
		name: COMPANY_SETUP_ROUTE,
		screen: lazyScreen(async () => (await import("./views/CompanySetup")).CompanySetup),
		...step,
	},
	{
		name: BUSINESS_GOAL_ROUTE,
		screen: lazyScreen(async () => (await import("./views/BusinessGoal")).BusinessGoal),
		...step,
	},
];
