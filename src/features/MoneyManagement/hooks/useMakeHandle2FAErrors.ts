import { useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useOn2FASuccess } from "@/features/TwoFactorAuthentication";
import {
	open,
	type RouteName,
	TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE,
	TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE,
} from "@/navigation/routes";

/**
 * The path of the service's error for a user without a second factor. Longer paths that begin with it ask for a code.
 */
const TWO_FACTOR_SETUP_PATH = "two_factor_auth";

/**
 * Returns a handler for failed requests that move money. If the service asks for two-factor authentication, the
 * handler opens its screens and returns true. Afterwards the app returns to the current screen and calls
 * `retry`. Other failures are left to the caller.
 */
export function useMakeHandle2FAErrors() {
	const route = useRoute().name as RouteName;
	const { setOn2FASuccess } = useOn2FASuccess();
	return useCallback(
		(failure: unknown, retry?: () => unknown): true | undefined => {
			const { userErrors } = (failure ?? {}) as { userErrors?: Record<string, string> };
			if (!userErrors) return;
			const isTwoFactorRequired = Object.keys(userErrors).some((path) =>
				path.includes(TWO_FACTOR_SETUP_PATH),
			);
			if (!isTwoFactorRequired) return;

			const isSetup = Boolean(userErrors[TWO_FACTOR_SETUP_PATH]);
			if (retry) {
				const returnAndRetry = () => {
					open(route);
					retry();
				};
				setOn2FASuccess(returnAndRetry, isSetup);
			}
			if (isSetup) open(TWO_FACTOR_AUTHENTICATION_SETUP_VIEW_ROUTE, { phoneNumber: "" });
			else open(TWO_FACTOR_AUTHENTICATION_VIEW_ROUTE);
			return true;
		},
		[route, setOn2FASuccess],
	);
}
