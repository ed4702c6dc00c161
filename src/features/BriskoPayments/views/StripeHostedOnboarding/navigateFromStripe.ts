import {
	BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE,
	BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE,
} from "@/navigation/routes";
import type { SetUpStatus } from "../../context";
import {
	closeParentNavigator,
	openAsOnlyScreen,
	openPaymentsHome,
	type SetUpNavigation,
} from "../../navigation";
import type { SetUpOrigin } from "../../params";

/** Continues after the card processor's page, if the user came from a banner or a push notification. */
export function navigateFromStripeBanner(
	status: Partial<SetUpStatus>,
	navigation: SetUpNavigation,
	hasViewedChargesEnabled: boolean,
	origin: SetUpOrigin,
): void {
	const needsBank = status.acceptedTos && !status.bankAccountConnected;
	if (needsBank && !hasViewedChargesEnabled)
		openAsOnlyScreen(navigation, BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE, origin);
	else closeParentNavigator(navigation, origin);
}

/** Continues after the card processor's page, if the user came from a to-do. */
export function navigateFromStripeToDo(
	status: Partial<SetUpStatus>,
	navigation: SetUpNavigation,
	hasViewedChargesEnabled: boolean,
	origin: SetUpOrigin,
): void {
	if (!status.acceptedTos) closeParentNavigator(navigation, origin);
	else if (status.bankAccountConnected) openPaymentsHome(navigation);
	else if (hasViewedChargesEnabled)
		openAsOnlyScreen(navigation, BRISKO_PAYMENTS_PLAID_LAUNCH_ROUTE, origin);
	else openAsOnlyScreen(navigation, BRISKO_PAYMENTS_CHARGES_ENABLED_ROUTE, origin);
}
