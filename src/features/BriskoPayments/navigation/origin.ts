import {
	BRISKO_PAYMENTS_HOME_ROUTE,
	HOME_ROUTE,
	HOME_TAB_ROUTE,
	open,
	type RouteName,
} from "@/navigation/routes";
import type { SetUpOrigin } from "../params";

/** The parameters that a set-up screen passes on to the next. */
export function originOf(params: object | undefined): SetUpOrigin {
	const {
		fromBannerAction,
		fromBannerReturnRoute,
		fromStripeToDo,
		fromStripeToDoReturnRoute,
		fromPayoutAccountManagement,
		fromPayoutAccountManagementReturnToScreen,
	} = (params ?? {}) as SetUpOrigin;
	return {
		...(fromBannerAction && { fromBannerAction, fromBannerReturnRoute }),
		...(fromStripeToDo && { fromStripeToDo, fromStripeToDoReturnRoute }),
		...(fromPayoutAccountManagement && {
			fromPayoutAccountManagement,
			fromPayoutAccountManagementReturnToScreen,
		}),
	};
}

/** The screen to return to after a banner, a push notification or a to-do has opened the set-up. */
export function returnRouteOf(origin: SetUpOrigin): RouteName | undefined {
	if (origin.fromBannerAction && origin.fromBannerReturnRoute) return origin.fromBannerReturnRoute;
	if (origin.fromStripeToDo) return origin.fromStripeToDoReturnRoute;
	return undefined;
}

/** Returns to the screen with the payout account. False if the user's layout lacks it. */
export const returnToPayoutAccount = (origin: SetUpOrigin): boolean =>
	origin.fromPayoutAccountManagementReturnToScreen === BRISKO_PAYMENTS_HOME_ROUTE
		? open(BRISKO_PAYMENTS_HOME_ROUTE, { shouldIgnoreLandingScreen: true })
		: open(HOME_TAB_ROUTE, { screen: HOME_ROUTE });
