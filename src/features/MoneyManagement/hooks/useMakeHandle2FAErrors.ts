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
 * Gives a handler for failures of what moves money. When the service asks who the person is, it takes the
 * failure, says true and opens the screens for the proof; after them `retry` runs, with the person back
 * where the failure came. Every other failure is the caller's.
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
						// The code's screen, and the one for the phone number beneath it.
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
