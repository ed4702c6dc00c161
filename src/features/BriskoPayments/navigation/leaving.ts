import {
	CommonActions,
	type NavigationProp,
	type NavigationState,
	type ParamListBase,
} from "@react-navigation/native";
import {
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_MANUAL_CONNECTION_VIEW_ROUTE,
	BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE,
	BRISKO_PAYMENTS_STRIPE_HOSTED_ONBOARDING_ROUTE,
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE,
	navigateBack,
	open,
	type RouteName,
} from "@/navigation/routes";
import type { SetUpOrigin } from "../params";
import { returnRouteOf, returnToPayoutAccount } from "./origin";

type Navigation = Pick<NavigationProp<ParamListBase>, "dispatch" | "getParent"> & {
	getState(): NavigationState | undefined;
};

/** Makes a screen the only one of the set-up, since the steps before it are completed. */
export const startWith = (navigation: Navigation, name: RouteName, params?: object): void =>
	navigation.dispatch(CommonActions.reset({ index: 0, routes: [{ name, params }] }));

export const openPaymentsHome = (navigation: Navigation): void =>
	startWith(navigation, BRISKO_PAYMENTS_HOME_ROUTE, { shouldIgnoreLandingScreen: true });

/** Returns to the screen that opened the set-up, or to the one below if the user's layout lacks it. */
export function closeParentNavigator(
	navigation: Pick<Navigation, "getParent">,
	origin: SetUpOrigin,
): void {
	const returnRoute = returnRouteOf(origin);
	const hasReturned = returnRoute
		? open(returnRoute)
		: Boolean(origin.fromPayoutAccountManagement) && returnToPayoutAccount(origin);
	if (!hasReturned) navigation.getParent()?.goBack();
}

/** On these screens, clients can already pay, but no bank is connected. */
export const guardedRoutes: readonly string[] = [
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE,
];

/** For Android's back button and the header's cross. `ask` runs its argument once the user agrees to leave. */
export function handleAndroidBackBasedOnRoute(
	route: string,
	navigation: Navigation,
	origin: SetUpOrigin,
	ask: (leave: () => void) => void,
): void {
	switch (route) {
		case BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE:
			return closeParentNavigator(navigation, origin);
		case BRISKO_PAYMENTS_STRIPE_HOSTED_ONBOARDING_ROUTE:
			if (returnRouteOf(origin)) closeParentNavigator(navigation, origin);
			else open(BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE);
			return;
		case BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE:
		case BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE:
			return ask(() => closeParentNavigator(navigation, origin));
		case BRISKO_PAYMENTS_MANUAL_CONNECTION_VIEW_ROUTE:
			if (origin.fromPayoutAccountManagement) closeParentNavigator(navigation, origin);
			else open(BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE);
			return;
		case BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE:
			return openPaymentsHome(navigation);
		case BRISKO_PAYMENTS_HOME_ROUTE:
			return navigation.getParent()?.goBack();
		default:
			return navigateBack();
	}
}

/** For the header's back arrow. */
export function goBackFunction(route: string, navigation: Navigation, origin: SetUpOrigin): void {
	const isLaunch =
		route === BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE || route === BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE;
	const first = navigation.getState()?.routes[0];
	if (isLaunch && origin.fromBannerAction && origin.fromBannerReturnRoute)
		closeParentNavigator(navigation, origin);
	else if (first && first.name !== route) open(first.name as RouteName);
	else navigateBack();
}
