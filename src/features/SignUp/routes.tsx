import {
	AUTH0_SIGN_UP_ROUTE,
	BUSINESS_GOAL_ROUTE,
	COMPANY_SETUP_ROUTE,
	type FeatureRoute,
	lazyScreen,
	SIGN_UP_ROUTE,
} from "@/navigation/routes";

/** Both ways to sign up: the screen chooses by the name of its route. */
const signUpScreen = lazyScreen(async () => (await import("./views/SignUpView")).SignUpView);
/** What the steps of the sign-up have in common. They can't be left by swiping back. */
const signUpStep = { options: { gestureEnabled: false }, isOnWhite: true };

export const routes: FeatureRoute[] = [
	{ name: SIGN_UP_ROUTE, screen: signUpScreen, ...signUpStep },
	{ name: AUTH0_SIGN_UP_ROUTE, screen: signUpScreen, ...signUpStep },
	{
		name: COMPANY_SETUP_ROUTE,
		screen: lazyScreen(async () => (await import("./views/CompanySetup")).CompanySetup),
		...signUpStep,
	},
	{
		name: BUSINESS_GOAL_ROUTE,
		screen: lazyScreen(async () => (await import("./views/BusinessGoal")).BusinessGoal),
		...signUpStep,
	},
];
