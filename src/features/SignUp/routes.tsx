import {
	AUTH0_SIGN_UP_ROUTE,
	type FeatureRoute,
	lazyScreen,
	SIGN_UP_ROUTE,
} from "@/navigation/routes";

const screen = lazyScreen(async () => (await import("./views/SignUpView")).SignUpView);
const shared = { screen, options: { gestureEnabled: false }, isOnWhite: true };

export const routes: FeatureRoute[] = [
	{ name: SIGN_UP_ROUTE, ...shared },
	{ name: AUTH0_SIGN_UP_ROUTE, ...shared },
];
