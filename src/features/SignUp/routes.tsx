import {
	AUTH0_SIGN_UP_ROUTE,
	type FeatureRoute,
	lazyScreen,
	SIGN_UP_ROUTE,
} from "@/navigation/routes";

const screen = lazyScreen(async () => (await import("./views/SignUpView")).SignUpView);
const options = { gestureEnabled: false };

export const routes: FeatureRoute[] = [
	{ name: SIGN_UP_ROUTE, screen, options },
	{ name: AUTH0_SIGN_UP_ROUTE, screen, options },
];
