import {
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_HOME_ROUTE,
	BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE,
	BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE,
	BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE,
	type RouteName,
} from "@/navigation/routes";
import type { SetUpStatus } from "../context";

/** The first open step of the set-up. Two of its screens are shown only once. */
export function nextStep(
	{ dataConsentAccepted, acceptedTos, bankAccountConnected }: Partial<SetUpStatus>,
	hasViewed: (route: RouteName) => boolean,
) {
	if (!dataConsentAccepted || !acceptedTos) return BRISKO_PAYMENTS_STRIPE_LAUNCH_ROUTE;
	if (!bankAccountConnected)
		return hasViewed(BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE)
			? BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE
			: BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE;
	return hasViewed(BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE)
		? BRISKO_PAYMENTS_HOME_ROUTE
		: BRISKO_PAYMENTS_WELCOME_SCREEN_ROUTE;
}
