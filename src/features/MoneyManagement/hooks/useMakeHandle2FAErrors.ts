import { useCallback } from "react";
import { useOn2FASuccess } from "@/features/TwoFactorAuthentication";
import {
	navigateBack,
	open,
	TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE,
	TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE,
} from "@/navigation/routes";

const TWO_FACTOR = "two_factor_auth";

/**
 * Returns a handler for failed requests that move money. If the service asks for two-factor authentication, the
 * handler opens its screens and returns true. Afterwards the app returns to the current screen and calls
 * `retry`. Other failures are left to the caller.
 */
export function useMakeHandle2FAErrors() {
	const { setOn2FASuccess } = useOn2FASuccess();
	return useCallback(
		(failure: unknown, retry?: () => unknown): true | undefined => {
			const { userErrors } = (failure ?? {}) as { userErrors?: Record<string, string> };
			const demands = Object.keys(userErrors ?? {}).filter((path) => path.includes(TWO_FACTOR));
			if (!demands.length) return;

			if (userErrors?.[TWO_FACTOR]) {
				if (retry) {
					setOn2FASuccess(() => {
						// Closes the screen for the code, and the one for the phone number below it.
						navigateBack();
						navigateBack();
						retry();
					}, true);
				}
				open(TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE, { phoneNumber: "" });
			} else {
				if (retry) {
					setOn2FASuccess(() => {
						retry();
						navigateBack();
					});
				}
				open(TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE);
			}
			return true;
		},
		[setOn2FASuccess],
	);
}
