import { BRISKO_PAYMENTS_HOME_ROUTE, HOME_ROUTE, HOME_TAB_ROUTE, open } from "@/navigation/routes";
import type { SetUpOrigin } from "../params";

/** What a screen of the set-up hands on to the next, out of all that it was opened with. */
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

/** The screen that a banner, a push message or a to-do was on. */
export const returnRouteOf = (origin: SetUpOrigin) =>
	(origin.fromBannerAction && origin.fromBannerReturnRoute) ||
	(origin.fromStripeToDo && origin.fromStripeToDoReturnRoute) ||
	undefined;

/** Goes back to the screen that holds the payout account, and says whether this layout has it. */
export const returnToPayoutAccount = (origin: SetUpOrigin): boolean =>
	origin.fromPayoutAccountManagementReturnToScreen === BRISKO_PAYMENTS_HOME_ROUTE
		? open(BRISKO_PAYMENTS_HOME_ROUTE, { shouldIgnoreLandingScreen: true })
		: open(HOME_TAB_ROUTE, { screen: HOME_ROUTE });
